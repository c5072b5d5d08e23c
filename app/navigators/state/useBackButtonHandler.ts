import { useEffect } from "react"
import { leaveApp } from "@/platform/backButton/leaveApp"
import { onBackPress } from "@/platform/backButton/onBackPress"
import type { Unsubscribe } from "@/platform/Unsubscribe"
import { navigationRef } from "@/utils/navigation/navigationRef"
import { useSyncedRef } from "@/utils/useSyncedRef"

/**
 * Leaves the app when Android's back button is pressed on an exit route, whatever lies beneath it. On any other
 * route the navigation container goes back by itself.
 */
export const useBackButtonHandler = (canExit: (routeName: string) => boolean) => {
  const latestCanExit = useSyncedRef(canExit)
  useEffect(() => {
    let stopListening: Unsubscribe | undefined

    // The newest listener is asked first, so this one has to come after the container's.
    const stopFollowing = navigationRef.addListener("state", () => {
      const route = navigationRef.getCurrentRoute()
      if (route && latestCanExit.current(route.name)) {
        stopListening ??= onBackPress(leaveApp)
      } else {
        stopListening?.()
        stopListening = undefined
      }
    })
    return () => {
      stopFollowing()
      stopListening?.()
    }
  }, [latestCanExit])
}
