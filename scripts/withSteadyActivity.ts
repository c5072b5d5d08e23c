import { AndroidConfig, type ConfigPlugin, withAndroidManifest } from "expo/config-plugins"

const ATTRIBUTE = "android:configChanges"
const CHANGES = ["fontScale", "fontWeightAdjustment", "density", "locale", "layoutDirection"]

/**
 * Keeps Android from building the app's window anew when the phone's text size, display size or language changes. What
 * runs in it would go on beside its own second start, which cancels a reservation that is still to be paid.
 */
export const withSteadyActivity: ConfigPlugin = (config) =>
  withAndroidManifest(config, (mod) => {
    const { $ } = AndroidConfig.Manifest.getMainActivityOrThrow(mod.modResults)
    const known = $[ATTRIBUTE]?.split("|") ?? []
    $[ATTRIBUTE] = [...new Set([...known, ...CHANGES])].join("|")
    return mod
  })
