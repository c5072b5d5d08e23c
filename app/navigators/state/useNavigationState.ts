import type { NavigationState } from "@react-navigation/native"
import { useCallback, useRef } from "react"
import { canExit } from "../root/canExit"
import { getActiveRoute } from "./getActiveRoute"
import { screenLogger } from "./screenLogger"
import { useBackButtonHandler } from "./useBackButtonHandler"

/** Logs each change of screen. No navigation state is kept between runs: every start begins at the first route. */
export const useNavigationState = () => {
  const loggedName = useRef<string>(undefined)
  useBackButtonHandler(canExit)

  const onNavigationStateChange = useCallback((state: NavigationState | undefined) => {
    if (!state) return
    const { route, screenPath } = getActiveRoute(state)
    if (route.name === loggedName.current) return

    screenLogger(route, screenPath)
    loggedName.current = route.name
  }, [])

  return { initialState: undefined, onNavigationStateChange }
}
