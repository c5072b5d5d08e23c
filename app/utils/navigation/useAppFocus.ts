import { type DependencyList, useEffect, useRef } from "react"
import { AppState } from "react-native"

/** Calls back when the app returns to the foreground. Gives the app's state as of the last render. */
export const useAppFocus = (handler?: () => void, dependencies: DependencyList = []) => {
  const appState = useRef(AppState.currentState)

  useEffect(() => {
    const subscription = AppState.addEventListener("change", (state) => {
      const isReturn = appState.current !== "active" && state === "active"
      appState.current = state
      if (isReturn) handler?.()
    })
    return () => subscription.remove()
    // eslint-disable-next-line react-hooks/exhaustive-deps -- the caller lists the rest
  }, [handler, ...dependencies])

  // eslint-disable-next-line react-hooks/refs -- a change of state alone must not render the screens behind it
  return appState.current
}
