import type { NativeStackNavigationOptions } from "@react-navigation/native-stack"

/** Screens draw their own headers, and only a swipe from the edge leaves them: iOS 26 takes one from anywhere. */
export const noHeader: NativeStackNavigationOptions = {
  headerShown: false,
  fullScreenGestureEnabled: false,
}

export const modal: NativeStackNavigationOptions = { presentation: "modal", animation: "slide_from_bottom" }
export const fullScreenFade: NativeStackNavigationOptions = {
  presentation: "fullScreenModal",
  animation: "fade",
}
