/*
 * Keeps analytics calls as named entries in `recentEvents` instead of sending them; every method
 * goes through `record`.
 */
import type { AnalyticsService } from "./contract"
import { recentEvents } from "./recentEvents"

/**
 * Without parameters the entry has no `params` key at all, rather than one set to `undefined`.
 */
const record = async (name: string, params?: Record<string, unknown>) =>
  recentEvents.add({ name, ...(params && { params }) })

export const analyticsService: AnalyticsService = {
  logEvent: record,
  logAppOpen: () => record("app_open"),
  logScreenView: (params) => record("screen_view", params),
  logLogin: (params) => record("login", params),
  logSignUp: (params) => record("sign_up", params),
  logShare: (params) => record("share", params),
  setUserId: (id) => record("set_user_id", { id }),
  setUserProperties: (values) => record("set_user_properties", values),
}
