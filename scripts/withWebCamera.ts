import { AndroidConfig, type ConfigPlugin, withAndroidManifest } from "expo/config-plugins"

import { withElements } from "./withElements"

export const EXPORT_PROVIDER = "com.reactnativestripesdk.StripeFileProvider"

type Application = ReturnType<typeof AndroidConfig.Manifest.getMainApplicationOrThrow>
type WithProviders = Application & { provider?: { $: { "android:name": string } }[] }

/**
 * Lets web pages take a picture on Android. The payment library's file provider has the same address as the one that
 * brings it to them, and exports only what the app never asks for.
 */
export const withWebCamera: ConfigPlugin = (config) =>
  withAndroidManifest(config, (mod) => {
    AndroidConfig.Manifest.ensureToolsAvailable(mod.modResults)
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults) as WithProviders
    const provider = { "android:name": EXPORT_PROVIDER, "tools:node": "remove" }
    application.provider = withElements(application.provider, [provider])
    return mod
  })
