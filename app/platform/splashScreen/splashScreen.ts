/*
 * Passes both calls on to expo-splash-screen without waiting, and swallows their rejections so
 * that none stays unhandled.
 */
import * as ExpoSplashScreen from "expo-splash-screen"

import type { SplashScreen } from "./contract"

const ignoreFailure = () => {} // it's gone already

export const splashScreen: SplashScreen = {
  keep: () => {
    ExpoSplashScreen.preventAutoHideAsync().catch(ignoreFailure)
  },
  hide: () => {
    ExpoSplashScreen.hideAsync().catch(ignoreFailure)
  },
}
