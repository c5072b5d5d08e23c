import { type DependencyList, useContext, useEffect } from "react"
import { NavigationContext } from "@react-navigation/native"
import { onBackPress } from "@/platform/backButton/onBackPress"
import { useSyncedRef } from "@/utils/useSyncedRef"

/**
 * Answers the hardware back button while the screen is focused; outside any screen, for as long as it is mounted.
 * The handler returns false to let the default action happen.
 */
export const useAndroidBack = (handler: () => unknown, dependencies: DependencyList = []) => {
  const navigation = useContext(NavigationContext)
  const latestHandler = useSyncedRef(handler)

  useEffect(() => {
    const answer = () => {
      if (navigation && !navigation.isFocused()) return false
      return latestHandler.current() !== false
    }
    let stopListening: (() => void) | undefined
    const stop = () => {
      stopListening?.()
      stopListening = undefined
    }
    const start = () => {
      stop()
      stopListening = onBackPress(answer)
    }

    if (!navigation || navigation.isFocused()) start()
    const stopFocus = navigation?.addListener("focus", start)
    const stopBlur = navigation?.addListener("blur", stop)
    return () => {
      stop()
      stopFocus?.()
      stopBlur?.()
    }
    // eslint-disable-next-line react-hooks/exhaustive-deps -- the latest listener answers first, so a change may ask for a new one
  }, [navigation, latestHandler, ...dependencies])
}
