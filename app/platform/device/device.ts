/*
 * Reads the phone's facts once, when the module loads.
 */
import * as Application from "expo-application"
import Constants from "expo-constants"
import { Platform } from "react-native"

import type { DevicePlatform } from "./DevicePlatform"

/**
 * The cast only narrows the type; nothing checks the value at run time.
 */
export const DEVICE_PLATFORM = Platform.OS as DevicePlatform
export const BUILD_NUMBER: string | null = Application.nativeBuildVersion
/**
 * Android gives a number and iOS a string, so both are made strings.
 */
export const OS_VERSION = String(Platform.Version)
export const STATUS_BAR_HEIGHT: number = Constants.statusBarHeight
