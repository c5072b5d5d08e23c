import type { Ref } from "react"
import type { View, ViewProps } from "react-native"

/**
 * Gives the properties that make an overlay's card a dialog for the keyboard and for screen readers. `onDismiss`
 * answers the Escape key and the gesture of the same meaning. An overlay that stays drawn while it is closed says
 * when it is open.
 */
export type OverlayFocus = (onDismiss?: () => void, isOpen?: boolean) => ViewProps & { ref?: Ref<View> }
