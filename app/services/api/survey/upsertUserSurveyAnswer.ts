/*
 * Saves the user's rating of a survey, with or without a comment. The survey's key goes into the
 * path and stays out of the body.
 */
import type { HttpClient } from "../HttpClient"
import { pathSegment } from "../pathSegment"
import { readOutcome } from "../readOutcome"

export type UserSurveyAnswerDto = { rating: number; comment?: string }

export const upsertUserSurveyAnswer =
  ({ userSurveyKey, ...answer }: UserSurveyAnswerDto & { userSurveyKey: string }) =>
  async (client: HttpClient) =>
    readOutcome(await client.patch(`/v3/surveys/${pathSegment(userSurveyKey)}/answer`, answer))
