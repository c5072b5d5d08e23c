import { randomUUID } from "node:crypto"

import type { FastifyInstance } from "fastify"

import { ApiError } from "../server/ApiError"
import { object, text } from "../server/schemas"

const message = object({ title: { ...text, maxLength: 100 }, message: { ...text, maxLength: 2000 } })

export const supportRoutes = async (app: FastifyInstance) => {
  app.post("/v3/support", { schema: { body: message } }, async (_request, reply) =>
    reply.type("application/json; charset=utf-8").send(JSON.stringify(`support-${randomUUID()}`)),
  )

  /** For trying out how the app behaves when it is told to slow down. */
  app.get("/v5/debug429", { config: { access: "optional" } }, async () => {
    throw new ApiError(429, "Too many requests")
  })
}
