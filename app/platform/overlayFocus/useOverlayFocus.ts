import type { OverlayFocus } from "./OverlayFocus"

/** Phones keep screen readers within a view that is marked as modal. */
export const useOverlayFocus: OverlayFocus = () => undefined
