/*
 * Checks that the Android components which the config plugins remove are declared in the
 * libraries' manifests, since a removal has to name its target exactly.
 */
import { readFileSync } from "node:fs"

import { BACKGROUND_SERVICE } from "./withPushNotifications"
import { EXPORT_PROVIDER } from "./withWebCamera"

test.each([
  ["push", "service", BACKGROUND_SERVICE, "@react-native-firebase/messaging"],
  ["payment", "provider", EXPORT_PROVIDER, "@stripe/stripe-react-native"],
])("the %s library has the %s that is taken out", (_, kind, component, library) => {
  // For com.reactnativestripesdk.StripeFileProvider this is com.reactnativestripesdk, which the
  // manifest must give as its package.
  const folder = component.slice(0, component.lastIndexOf("."))
  const manifest = readFileSync(`node_modules/${library}/android/src/main/AndroidManifest.xml`, "utf8")
  expect(manifest).toContain(`package="${folder}"`)
  // A name that begins with a dot lies in the package.
  const names = [...manifest.matchAll(new RegExp(`<${kind}\\s+android:name="(.*?)"`, "g"))].map(
    ([, name]) => name,
  )
  expect(names.map((name) => (name?.startsWith(".") ? folder + name : name))).toContain(component)
})
