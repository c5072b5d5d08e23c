/** Keys of outside services. They belong to the build, as its release channel does. */
export const SENTRY_DSN = process.env.EXPO_PUBLIC_SENTRY_DSN || ""

/** The identity provider's emulator, which the development and testing channels talk to, takes any key. */
export const IDENTITY_OPTIONS = {
  apiKey: process.env.EXPO_PUBLIC_IDENTITY_API_KEY || "local",
  authDomain: process.env.EXPO_PUBLIC_IDENTITY_AUTH_DOMAIN || undefined,
  projectId: process.env.EXPO_PUBLIC_IDENTITY_PROJECT_ID || "kivo-local",
  appId: process.env.EXPO_PUBLIC_IDENTITY_APP_ID || undefined,
}

/** Of the merchant at Apple Pay. A build without one goes without Apple Pay. */
export const MERCHANT_IDENTIFIER = process.env.EXPO_PUBLIC_MERCHANT_IDENTIFIER || ""
