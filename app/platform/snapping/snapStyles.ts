import type { ViewStyle } from "react-native"

/** For a sideways list whose items rest in its middle, one a swipe. Phones take its `snapToInterval` instead. */
export const snapStyles: { list?: ViewStyle; item?: ViewStyle } = {}
