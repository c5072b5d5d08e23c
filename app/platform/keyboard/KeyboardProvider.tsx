import { type ReactElement, useEffect } from "react"
import { Keyboard, Platform, TextInput } from "react-native"
import { KeyboardProvider as NativeKeyboardProvider } from "react-native-keyboard-controller"

import { Time } from "@/utils/Time"

export type KeyboardProviderProps = { children: ReactElement }

/** A keyboard that gives way to another, for the next field or another language, is back by then. */
const EXCHANGE_TIME = Time.SECOND

/**
 * Android's back button takes the keyboard away and leaves the focus to the field, which then can't call it back.
 * So the field loses the focus as well.
 */
const useDismissal = () =>
  useEffect(() => {
    if (Platform.OS !== "android") return
    let timer: ReturnType<typeof setTimeout>
    const subscription = Keyboard.addListener("keyboardDidHide", () => {
      clearTimeout(timer)
      const field = TextInput.State.currentlyFocusedInput()
      timer = setTimeout(() => {
        // The keyboard of a field that was tapped just now may still be on its way.
        if (!Keyboard.isVisible() && TextInput.State.currentlyFocusedInput() === field) Keyboard.dismiss()
      }, EXCHANGE_TIME)
    })
    return () => {
      clearTimeout(timer)
      subscription.remove()
    }
  }, [])

export const KeyboardProvider = (props: KeyboardProviderProps) => {
  useDismissal()
  return <NativeKeyboardProvider {...props} />
}
