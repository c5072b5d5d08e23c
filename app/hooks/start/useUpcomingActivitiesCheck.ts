import { useRef } from "react"

import { useStoreReaction } from "./useStoreReaction"

/** Loads the first page of the feed once for each student's sign-in: it tells whether something is coming up. */
export const useUpcomingActivitiesCheck = () => {
  const isArmed = useRef(true)

  useStoreReaction(
    ({ authService, accountService }) => ({
      authStatus: authService.authStatus,
      initializing: accountService.initializing,
      hasRoleStudent: accountService.hasRoleStudent,
    }),
    ({ authStatus, initializing, hasRoleStudent }, { authService, feedStore, activityStore }) => {
      if (authStatus === "PENDING" || initializing) return

      if (authService.isSignedIn && hasRoleStudent && isArmed.current) {
        isArmed.current = false
        void feedStore.getFeed()
      } else if (isArmed.current) {
        activityStore.setHasUpcomingActivities("dontknow")
      } else if (authStatus === "UNAUTHENTICATED" || !hasRoleStudent) {
        isArmed.current = true
      }
    },
  )
}
