import { useStoreReaction } from "@/hooks/start/useStoreReaction"
import { HomeFeedScreen } from "@/screens/ScreensIndex"

/** Loads the code of the first screen while the account and the feed are on their way, or the user signs in. */
export const usePreloadedHome = () =>
  useStoreReaction(
    ({ authService, appIsReady }) => authService.isSignedIn || appIsReady,
    (isExpected) => {
      if (isExpected) void HomeFeedScreen.preload()
    },
  )
