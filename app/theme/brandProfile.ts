/**
 * Falls back to the fixed page when the variable is unset or empty.
 */
export const KIVO_INSTAGRAM_URL =
  process.env.EXPO_PUBLIC_INSTAGRAM_URL || "https://www.instagram.com/kivo.student"
