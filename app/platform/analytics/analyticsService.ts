/*
 * Sends analytics calls to Firebase over one connection, which the first call opens and later ones
 * share. Each method hands `report` a function that runs with the loaded SDK and its analytics
 * instance, or not at all when connecting has failed.
 */
import type { AnalyticsService } from "./contract"

type Sdk = typeof import("@react-native-firebase/analytics")
type Analytics = ReturnType<Sdk["getAnalytics"]>

/** A build without the service's settings (see `app.config.ts`) has no app to report to: it says so once. */
const connect = async () => {
  try {
    const sdk = await import("@react-native-firebase/analytics")
    return { sdk, analytics: sdk.getAnalytics() }
  } catch (error) {
    console.warn("Analytics is unavailable in this build", error)
    return undefined
  }
}

let connection: ReturnType<typeof connect> | undefined

/**
 * Stores the promise rather than its result, so calls made while the SDK still loads wait for the
 * same import. A failed connection stays stored as `undefined`: nothing tries again, and later
 * calls resolve without sending. Errors from `send` itself reach the caller.
 */
const report = async (send: (sdk: Sdk, analytics: Analytics) => Promise<void> | void) => {
  const connected = await (connection ??= connect())
  if (connected) await send(connected.sdk, connected.analytics)
}

export const analyticsService: AnalyticsService = {
  logEvent: (name, params) => report((sdk, analytics) => sdk.logEvent(analytics, name, params)),
  logAppOpen: () => report((sdk, analytics) => sdk.logAppOpen(analytics)),
  logScreenView: (params) => report((sdk, analytics) => sdk.logScreenView(analytics, params)),
  logLogin: (params) => report((sdk, analytics) => sdk.logLogin(analytics, params)),
  logSignUp: (params) => report((sdk, analytics) => sdk.logSignUp(analytics, params)),
  logShare: (params) => report((sdk, analytics) => sdk.logShare(analytics, params)),
  setUserId: (id) => report((sdk, analytics) => sdk.setUserId(analytics, id)),
  setUserProperties: (values) => report((sdk, analytics) => sdk.setUserProperties(analytics, values)),
}
