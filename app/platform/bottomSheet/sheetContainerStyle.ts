import type { ViewStyle } from "react-native"

/** For the box that a sheet slides in. On phones nothing moves that box. */
export const sheetContainerStyle: ViewStyle | undefined = undefined
