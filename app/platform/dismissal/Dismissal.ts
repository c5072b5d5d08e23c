import type { ViewProps } from "react-native"

/**
 * For what floats above a page without covering it: the Escape key and a press elsewhere close it while it is open.
 * Presses on what takes the given properties leave it as it is.
 */
export type Dismissal = (isOpen: boolean, onDismiss: () => void) => Pick<ViewProps, "onPointerDown">
