import type { TouchAreaProps } from "./TouchAreaProps"

/** Phones widen the touch area by `hitSlop` themselves. */
export const TouchArea = (_props: TouchAreaProps) => null
