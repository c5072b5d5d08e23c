import { RecentList } from "../RecentList"

export type AnalyticsEvent = { name: string; params?: Record<string, unknown> }

/** A browser has no analytics service: its events are only kept for the test handle. */
export const recentEvents = new RecentList<AnalyticsEvent>(1000)
