import { preloadIconFont } from "@/platform/iconFont/preloadIconFont"
import { preloadIdentityLibrary } from "@/platform/identity/identityProvider"
import { HomeFeedScreen } from "@/screens/ScreensIndex"

/** Has the code ready that tells who is signed in, and that of the first screen. */
export const preloadHome = () => {
  void preloadIdentityLibrary()
  void HomeFeedScreen.preload()
  preloadIconFont()
}
