/**
 * The analytics calls that the Firebase service and the in-memory one both offer, so callers
 * needn't know which they have. Each resolves without a value.
 */
type Parameters = Record<string, unknown>

export type AnalyticsService = {
  logEvent(name: string, params?: Parameters): Promise<void>
  logAppOpen(): Promise<void>
  logScreenView(params: Parameters): Promise<void>
  logLogin(params: { method: string }): Promise<void>
  logSignUp(params: { method: string }): Promise<void>
  logShare(params: { content_type: string; item_id: string; method: string }): Promise<void>
  setUserId(id: string | null): Promise<void>
  setUserProperties(values: Record<string, string | null>): Promise<void>
}
