/*
 * Answers with one page of the user's ranked feed, and with a time one day ahead at which it
 * counts as outdated.
 */
import type { FastifyInstance } from "fastify"

import { rankFeed } from "../records/feedRecord"
import type { PageQuery } from "../server/paging"
import { page } from "../server/paging"

const DAY = 24 * 3600 * 1000

/**
 * Items are filtered before they are paged, so hidden types don't leave gaps in a page.
 */
export const feedRoutes = async (app: FastifyInstance) => {
  const { state } = app

  /** The body names the item types that the caller can show. */
  app.post<{ Querystring: PageQuery; Body: Record<string, string> }>(
    "/v5/feed",
    { schema: { body: { type: "object", additionalProperties: { const: "v5" } } } },
    async ({ query, body, uid }) => ({
      outdatedAt: new Date(Date.now() + DAY).toISOString(),
      items: page(
        rankFeed(state, uid).filter(({ type }) => Object.hasOwn(body, type)),
        query,
      ),
    }),
  )
}
