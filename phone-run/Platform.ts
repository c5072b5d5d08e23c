/**
 * Names the phone systems that the app is built for.
 */
export type Platform = "android" | "ios"
