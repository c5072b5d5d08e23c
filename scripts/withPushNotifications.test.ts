/*
 * Checks that the library's manifest declares the service that the plugin removes.
 */
import { readFileSync } from "node:fs"

import { BACKGROUND_SERVICE } from "./withPushNotifications"

test("the push library has the service that its messages are kept from", () => {
  // The name keeps its leading dot, as the manifest writes it relative to the package.
  const [, folder, name] = /(.*)(\.\w+)$/.exec(BACKGROUND_SERVICE)!
  const path = "node_modules/@react-native-firebase/messaging/android/src/main/AndroidManifest.xml"
  const manifest = readFileSync(path, "utf8")
  expect(manifest).toContain(`package="${folder}"`)
  expect(manifest).toContain(`<service android:name="${name}"`)
})
