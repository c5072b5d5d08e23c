import "./config/releaseChannel"
import "./developer/keepStoresUnread"

import { registerRootComponent } from "expo"

import { Kivo } from "./Kivo"
import { codeLoading } from "./platform/codeLoading/codeLoading"
import { splashScreen } from "./platform/splashScreen/splashScreen"

// Written out so that the bundler can leave the handle out of every other channel's build.
if (
  process.env.EXPO_PUBLIC_RELEASE_CHANNEL === "development" ||
  process.env.EXPO_PUBLIC_RELEASE_CHANNEL === "testing"
) {
  // eslint-disable-next-line @typescript-eslint/no-require-imports -- an import can't depend on a condition
  require("./platform/testHandle/testHandle").installTestHandle()
}

splashScreen.keep()
codeLoading.start()
registerRootComponent(Kivo)
