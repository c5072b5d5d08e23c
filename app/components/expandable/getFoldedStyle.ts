import type { ViewStyle } from "react-native"

/** Phones have no keyboard focus to keep out of what is folded away. */
export const getFoldedStyle = (_isFolded: boolean): ViewStyle | undefined => undefined
