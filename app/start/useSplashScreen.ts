import { useEffect, useRef } from "react"

import { splashScreen } from "@/platform/splashScreen/splashScreen"

const MINIMUM_TIME = 700

/** Hides the splash screen as soon as the app has been ready, but not before it could be seen. */
export const useSplashScreen = (appIsReady: boolean) => {
  const hasBeenReady = useRef(false)
  const hasBeenSeen = useRef(false)

  useEffect(() => {
    const timer = setTimeout(() => {
      hasBeenSeen.current = true
      if (hasBeenReady.current) splashScreen.hide()
    }, MINIMUM_TIME)
    return () => clearTimeout(timer)
  }, [])

  useEffect(() => {
    if (!appIsReady) return
    hasBeenReady.current = true
    if (hasBeenSeen.current) splashScreen.hide()
  }, [appIsReady])
}
