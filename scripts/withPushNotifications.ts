import { mkdir, writeFile } from "node:fs/promises"
import { join } from "node:path"

import {
  AndroidConfig,
  type ConfigPlugin,
  withAndroidColors,
  withAndroidManifest,
  withDangerousMod,
  withStringsXml,
} from "expo/config-plugins"

import { withElements } from "./withElements"

const PREFIX = "com.google.firebase.messaging.default_notification"
export const BACKGROUND_SERVICE =
  "io.invertase.firebase.messaging.ReactNativeFirebaseMessagingHeadlessService"

/** Android draws only the outline of this, in one colour; of the app's own icon it would draw a square. */
const icon = `<vector xmlns:android="http://schemas.android.com/apk/res/android"
    android:width="24dp" android:height="24dp" android:viewportWidth="72" android:viewportHeight="72">
${["M19,15v42", "M53,57L37,37", "M53,15L33,37"]
  .map(
    (line) =>
      `  <path android:pathData="${line}" android:strokeColor="#FFFFFF" android:strokeWidth="13" android:strokeLineCap="round" />`,
  )
  .join("\n")}
</vector>
`

type Options = { color: string; channelName: string }

/** How Android shows push messages while the app isn't open. */
export const withPushNotifications: ConfigPlugin<Options> = (config, { color, channelName }) => {
  config = withDangerousMod(config, [
    "android",
    async (mod) => {
      const folder = join(mod.modRequest.platformProjectRoot, "app/src/main/res/drawable")
      await mkdir(folder, { recursive: true })
      await writeFile(join(folder, "notification_icon.xml"), icon)
      return mod
    },
  ])
  config = withAndroidColors(config, (mod) => {
    AndroidConfig.Colors.assignColorValue(mod.modResults, { name: "notification_color", value: color })
    return mod
  })
  config = withStringsXml(config, (mod) => {
    const name = "fcm_fallback_notification_channel_label"
    AndroidConfig.Strings.setStringItem([{ $: { name }, _: channelName }], mod.modResults)
    return mod
  })
  return withAndroidManifest(config, (mod) => {
    AndroidConfig.Manifest.ensureToolsAvailable(mod.modResults)
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults)
    // The package that receives the messages brings a colour of its own.
    const items = [
      { "android:name": `${PREFIX}_icon`, "android:resource": "@drawable/notification_icon" },
      {
        "android:name": `${PREFIX}_color`,
        "android:resource": "@color/notification_color",
        "tools:replace": "android:resource",
      },
    ]
    application["meta-data"] = withElements(application["meta-data"], items)
    // It would start the app's code for each message that comes while the app is closed. The system shows them alone.
    const service = { "android:name": BACKGROUND_SERVICE, "tools:node": "remove" }
    application.service = withElements(application.service, [service])
    return mod
  })
}
