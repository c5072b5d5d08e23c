import { type ReactElement, useEffect } from "react"
import { Keyboard, Platform } from "react-native"
import { KeyboardProvider as NativeKeyboardProvider } from "react-native-keyboard-controller"

export type KeyboardProviderProps = { children: ReactElement; statusBarTranslucent?: boolean }

/**
 * Android's back button takes the keyboard away and leaves the focus to the field, which then can't call it back.
 * So the field loses the focus as well.
 */
const useDismissal = () =>
  useEffect(() => {
    if (Platform.OS !== "android") return
    const subscription = Keyboard.addListener("keyboardDidHide", Keyboard.dismiss)
    return () => subscription.remove()
  }, [])

export const KeyboardProvider = (props: KeyboardProviderProps) => {
  useDismissal()
  return <NativeKeyboardProvider {...props} />
}
