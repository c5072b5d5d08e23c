import Constants from "expo-constants"

import type { DevicePlatform } from "./DevicePlatform"

export const DEVICE_PLATFORM: DevicePlatform = "web"
export const BUILD_NUMBER: string | null = Constants.expoConfig?.extra?.buildNumber ?? null
/** Browsers tell of their system what its maker lets them. */
export const OS_VERSION = /\(([^)]*)\)/.exec(navigator.userAgent)?.[1] ?? ""
export const STATUS_BAR_HEIGHT = 0
