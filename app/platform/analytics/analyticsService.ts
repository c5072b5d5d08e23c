import type { AnalyticsService } from "./contract"

export const analyticsService = {} as AnalyticsService
