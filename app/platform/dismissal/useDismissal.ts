import type { Dismissal } from "./Dismissal"

/** On phones, the finger that scrolls on closes it. */
export const useDismissal: Dismissal = () => ({})
