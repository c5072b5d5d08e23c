import { useStoreReaction } from "./useStoreReaction"

/** Fetches the category fixtures for whoever has signed in. */
export const useFixtures = () =>
  useStoreReaction(
    ({ authService: { authStatus, userId } }) => ({ authStatus, userId }),
    ({ authStatus }, rootStore) => {
      if (authStatus === "UNAUTHENTICATED") rootStore.setShouldFetchCategories()
      else if (authStatus !== "PENDING") void rootStore.getCategories()
    },
  )
