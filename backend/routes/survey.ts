/*
 * Checks an answer to a known survey and replies with an empty object.
 */
import type { FastifyInstance } from "fastify"

import { notFound } from "../server/ApiError"
import { object, text, wholeNumber } from "../server/schemas"

const surveyKeys = [
  "7a0c82ee-aead-4652-b18e-53a97eaa1419",
  "36ede2c2-4d46-40a3-aa71-58570ce712d4",
  "e2652035-3156-4ddd-89d5-e0f80da8d456",
]

/**
 * `comment` is added to `properties` alone, which in a JSON schema describes a field without
 * requiring it.
 */
const rating = wholeNumber(1, 4)

/** Answers aren't kept: nobody can read them back. */
export const surveyRoutes = async (app: FastifyInstance) => {
  app.patch<{ Params: { userSurveyKey: string } }>(
    "/v3/surveys/:userSurveyKey/answer",
    { schema: { body: { ...object({ rating }), properties: { rating, comment: text } } } },
    async ({ params }) => {
      // The schema runs first, so a bad rating gets a 400 even when the key is unknown.
      if (!surveyKeys.includes(params.userSurveyKey)) throw notFound("Survey")
      return {}
    },
  )
}
