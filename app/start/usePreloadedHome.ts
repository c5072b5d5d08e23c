import { useStoreReaction } from "@/hooks/start/useStoreReaction"
import { HomeFeedScreen } from "@/screens/ScreensIndex"

/** Loads the code of the first screen while the account and the feed are on their way. */
export const usePreloadedHome = () =>
  useStoreReaction(
    ({ authService }) => authService.isSignedIn,
    (isSignedIn) => isSignedIn && HomeFeedScreen.preload(),
  )
