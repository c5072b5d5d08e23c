/** The query of one of the app's own long links. */
export type LinkingParams = {
  page: string
  key?: string
  sessionId?: string
  companyQrKey?: string
  ownerType?: string
}

export const isLinkingParams = (query: Record<string, unknown>): query is LinkingParams =>
  typeof query.page === "string"
