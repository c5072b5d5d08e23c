import type { Ref } from "react"
import type { View } from "react-native"

/** Gives the reference that an overlay puts on its card. `onDismiss` answers the Escape key. */
export type OverlayFocus = (onDismiss?: () => void) => Ref<View> | undefined
