import { Keyboard, Platform } from "react-native"
import type { Unsubscribe } from "../Unsubscribe"

/** Android's back button takes the keyboard away and leaves the focus to the field, which then can't call it back. */
export const onKeyboardDismissed = (listener: () => void): Unsubscribe => {
  if (Platform.OS !== "android") return () => {}
  const subscription = Keyboard.addListener("keyboardDidHide", listener)
  return () => subscription.remove()
}
