import { FullWindowOverlay } from "react-native-screens"
import type { WindowOverlayProps } from "./WindowOverlay"

/** Native modal screens lie above the app's own view, so that only an overlay of the window covers them. */
export const WindowOverlay = ({ children, isPassive = false }: WindowOverlayProps) => (
  // Screen readers see nothing but a modal overlay for as long as it is there.
  <FullWindowOverlay unstable_accessibilityContainerViewIsModal={!isPassive}>{children}</FullWindowOverlay>
)
