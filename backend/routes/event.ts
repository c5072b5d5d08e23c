/*
 * Checks the shape of what the app reports about its use and answers with an empty object. The
 * schemas do the work, as no handler looks at its body.
 */
import type { FastifyInstance } from "fastify"

import { list, object, oneOf, orNull, text } from "../server/schemas"

/**
 * `minItems` refuses an empty list, so a report has to hold at least one event.
 */
const events = object({
  events: {
    ...list(object({ type: oneOf("impression", "engagement", "application", "system", "load") })),
    minItems: 1,
  },
})

const userAction = object({ action: text, targetKey: orNull(text), metadata: orNull({ type: "object" }) })

/** Records of what people see and do. Nothing reads them here; `GET /control/requests` shows them. */
export const eventRoutes = async (app: FastifyInstance) => {
  app.post("/v4/events", { schema: { body: events } }, async () => ({}))
  app.post(
    "/v4/events/off-session",
    { config: { access: "open" }, schema: { body: events } },
    async () => ({}),
  )
  app.post("/v3/user-action", { schema: { body: userAction } }, async () => ({}))
}
