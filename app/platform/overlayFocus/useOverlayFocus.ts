import type { OverlayFocus } from "./OverlayFocus"

/** Phones keep screen readers within a view that is marked as modal. React Native doesn't take `aria-modal` for it. */
export const useOverlayFocus: OverlayFocus = (onDismiss, isOpen = true) => ({
  role: "dialog",
  accessibilityViewIsModal: isOpen,
  onAccessibilityEscape: onDismiss,
})
