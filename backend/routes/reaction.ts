import type { FastifyInstance } from "fastify"

/** There is nothing to react to yet. */
export const reactionRoutes = async (app: FastifyInstance) => {
  app.get("/v5/reactions/actors", async () => [])
}
