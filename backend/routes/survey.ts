import type { FastifyInstance } from "fastify"

import { notFound } from "../server/ApiError"

/** No survey is open. */
export const surveyRoutes = async (app: FastifyInstance) => {
  app.patch("/v3/surveys/:userSurveyKey/answer", async () => {
    throw notFound("Survey")
  })
}
