import { useStoreReaction } from "./useStoreReaction"

/** Fetches the feature flags again for whoever has signed in. */
export const useAccountFlags = () =>
  useStoreReaction(
    ({ authService: { authStatus, userId } }) => ({ authStatus, userId }),
    ({ authStatus }, { authService }) => {
      if (authStatus === "UNAUTHENTICATED") authService.setShouldCheckAuthenticatedFlags()
      else if (authStatus !== "PENDING") void authService.checkFeatureFlags()
    },
  )
