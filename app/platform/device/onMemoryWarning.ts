import { AppState } from "react-native"

import type { Unsubscribe } from "../Unsubscribe"

/** Calls back on each of the system's memory warnings with the state that the app is in: the event itself brings none. */
export const onMemoryWarning = (listener: (state: string) => void): Unsubscribe => {
  const subscription = AppState.addEventListener("memoryWarning", () => listener(AppState.currentState))
  return () => subscription.remove()
}
