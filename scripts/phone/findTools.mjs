import { join } from "node:path"

const DEFAULT_SDKS = {
  darwin: ["Library/Android/sdk"],
  linux: ["Android/Sdk", "Android/sdk"],
}

/** What the search asks of the machine. `runs` tells whether a command can be run, and ends well. */
const findForAndroid = ({ system, home, env, exists, runs }) => {
  const folders = [
    env.ANDROID_HOME,
    env.ANDROID_SDK_ROOT,
    ...(DEFAULT_SDKS[system] ?? []).map((path) => join(home, path)),
  ]
  const adbOf = (sdk) => join(sdk, "platform-tools", "adb")
  const sdk = folders.find((folder) => folder && exists(adbOf(folder)))
  if (!sdk)
    throw new Error(
      "The Android SDK is missing. Install Android Studio, or set ANDROID_HOME to the SDK's folder.",
    )

  if (!runs(env.JAVA_HOME ? join(env.JAVA_HOME, "bin", "java") : "java", "-version"))
    throw new Error(
      "Java is missing. Install JDK 17, or set JAVA_HOME to the one that comes with Android Studio.",
    )
  return { sdk, adb: adbOf(sdk) }
}

const findForIos = ({ system, runs }) => {
  if (system !== "darwin") throw new Error("Apps for iOS can be built on a Mac only.")
  // Apple's smaller command line tools have the command too, but it fails.
  if (!runs("xcodebuild", "-version"))
    throw new Error("Xcode is missing. Install it from the App Store, and open it once.")
  return {}
}

/** Finds what a platform's apps are built with, or says what is missing. */
export const findTools = { android: findForAndroid, ios: findForIos }
