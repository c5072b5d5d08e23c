/*
 * Answers with a fixed status, under access marked as optional.
 */
import type { FastifyInstance } from "fastify"

export const healthRoutes = async (app: FastifyInstance) => {
  app.get("/internals/health", { config: { access: "optional" } }, async () => ({ status: "ok" }))
}
