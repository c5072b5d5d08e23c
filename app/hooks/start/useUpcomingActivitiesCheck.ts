import { compareStructural, reaction } from "mobx"
import { useEffect } from "react"

import { useStores } from "@/models/root-store/RootStoreIndex"

/** Loads the first page of the feed once for each student's sign-in: it tells whether something is coming up. */
export const useUpcomingActivitiesCheck = () => {
  const rootStore = useStores()

  useEffect(() => {
    let isArmed = true
    return reaction(
      () => {
        const { initializing, hasRoleStudent } = rootStore.accountService
        return { authStatus: rootStore.authService.authStatus, initializing, hasRoleStudent }
      },
      ({ authStatus, initializing, hasRoleStudent }) => {
        if (authStatus === "PENDING" || initializing) return

        if (rootStore.authService.isSignedIn && hasRoleStudent && isArmed) {
          isArmed = false
          void rootStore.feedStore.getFeed()
        } else if (isArmed) {
          rootStore.activityStore.setHasUpcomingActivities("dontknow")
        } else if (authStatus === "UNAUTHENTICATED" || !hasRoleStudent) {
          isArmed = true
        }
      },
      { fireImmediately: true, equals: compareStructural },
    )
  }, [rootStore])
}
