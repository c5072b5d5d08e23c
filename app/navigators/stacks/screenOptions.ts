/*
 * Holds the screen options that the stacks share: one hides the header, two open a screen over the
 * others.
 */
import type { NativeStackNavigationOptions } from "@react-navigation/native-stack"

/** Screens draw their own headers. */
export const noHeader: NativeStackNavigationOptions = { headerShown: false }

export const modal: NativeStackNavigationOptions = { presentation: "modal", animation: "slide_from_bottom" }
export const fullScreenFade: NativeStackNavigationOptions = {
  presentation: "fullScreenModal",
  animation: "fade",
}
