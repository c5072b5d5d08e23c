import Constants from "expo-constants"

import { DEVICE_PLATFORM } from "../device/device"

/** Android's maps need a key (see `app.config.ts`): without one, drawing a map ends the app. */
export const hasMaps: boolean =
  DEVICE_PLATFORM !== "android" || Constants.expoConfig?.extra?.hasAndroidMaps === true
