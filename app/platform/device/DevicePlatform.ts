/**
 * The platforms that the app tells apart, spelled as in `Platform.OS`.
 */
export type DevicePlatform = "android" | "ios" | "web"
