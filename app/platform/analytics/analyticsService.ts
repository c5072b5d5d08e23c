import type { AnalyticsService } from "./contract"

type Library = typeof import("@react-native-firebase/analytics")
type Analytics = ReturnType<Library["getAnalytics"]>

/** A build without the service's settings (see `app.config.ts`) has no app to report to: it says so once. */
const connect = async () => {
  try {
    const library = await import("@react-native-firebase/analytics")
    return { library, analytics: library.getAnalytics() }
  } catch (error) {
    console.warn("Analytics is unavailable in this build", error)
    return undefined
  }
}

let connection: ReturnType<typeof connect> | undefined

const report = async (send: (library: Library, analytics: Analytics) => Promise<void>) => {
  const connected = await (connection ??= connect())
  if (connected) await send(connected.library, connected.analytics)
}

export const analyticsService: AnalyticsService = {
  logEvent: (name, params) => report((library, analytics) => library.logEvent(analytics, name, params)),
  logAppOpen: () => report((library, analytics) => library.logAppOpen(analytics)),
  logScreenView: (params) => report((library, analytics) => library.logScreenView(analytics, params)),
  logLogin: (params) => report((library, analytics) => library.logLogin(analytics, params)),
  logSignUp: (params) => report((library, analytics) => library.logSignUp(analytics, params)),
  logShare: (params) => report((library, analytics) => library.logShare(analytics, params)),
  setUserId: (id) => report((library, analytics) => library.setUserId(analytics, id)),
  setUserProperties: (values) => report((library, analytics) => library.setUserProperties(analytics, values)),
}
