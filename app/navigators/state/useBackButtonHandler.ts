import { useEffect } from "react"
import { onBackPress } from "@/platform/backButton/onBackPress"
import { navigationRef } from "@/utils/navigation/navigationRef"
import { useSyncedRef } from "@/utils/useSyncedRef"
import { getActiveRoute } from "./getActiveRoute"

/** Goes back one step on Android's back button. What it leaves unhandled closes the app. */
export const useBackButtonHandler = (canExit: (routeName: string) => boolean) => {
  const latestCanExit = useSyncedRef(canExit)

  useEffect(
    () =>
      onBackPress(() => {
        const state = navigationRef.getRootState()
        if (!state) return false

        const { route } = getActiveRoute(state)
        if (latestCanExit.current(route.name) || !navigationRef.canGoBack()) return false

        navigationRef.goBack()
        return true
      }),
    [],
  )
}
