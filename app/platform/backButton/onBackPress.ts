import { BackHandler } from "react-native"
import type { Unsubscribe } from "../Unsubscribe"

/** Listens to the phone's back button. A listener that gives `true` has handled the press. */
export const onBackPress = (listener: () => boolean): Unsubscribe => {
  const subscription = BackHandler.addEventListener("hardwareBackPress", listener)
  return () => subscription.remove()
}
