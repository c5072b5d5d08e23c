import type { Ref } from "react"
import type { View } from "react-native"

/**
 * Gives the reference that an overlay puts on its card. `onDismiss` answers the Escape key. An overlay that stays
 * drawn while it is closed says when it is open.
 */
export type OverlayFocus = (onDismiss?: () => void, isOpen?: boolean) => Ref<View> | undefined
