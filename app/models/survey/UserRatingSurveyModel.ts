/*
 * Adds a rating from "1" to "4" and an optional comment to the base survey. A rating is stored at
 * once and sent in the background, while a comment is stored only when the server has accepted it.
 * Both requests share the status submitSmileysAnswer, so it tells of the latest one.
 */
import { type Instance, types } from "mobx-state-tree"

import {
  upsertUserSurveyAnswer,
  type UserSurveyAnswerDto,
} from "@/services/api/survey/upsertUserSurveyAnswer"
import { logger } from "@/utils/logger/LoggerIndex"

import { asyncAction, type Flow } from "../helpers/asyncAction"
import { modelAsserter } from "../helpers/modelAsserter"
import { runRequest } from "../helpers/runRequest"
import { type RequestOutcome, status } from "../helpers/status"
import { BaseSurveyModel } from "./BaseSurveyModel"
import { getSurveyLoggerMeta } from "./getSurveyLoggerMeta"
import { USER_SURVEY_RATING_TYPE } from "./surveyKeys"

/** From the unhappiest to the happiest. */
const RatingAnswerModel = types.enumeration("RatingAnswer", ["1", "2", "3", "4"])

export type RatingAnswer = typeof RatingAnswerModel.Type

/** Asks how satisfied the user is. Whoever isn't may say why. */
export const UserRatingSurveyModel = BaseSurveyModel.named("UserRatingSurvey")
  .props({
    rating: types.maybe(RatingAnswerModel),
    comment: types.maybe(types.string),
    type: types.literal(USER_SURVEY_RATING_TYPE),
  })
  .volatile(status("submitSmileysAnswer"))
  .views((self) => ({
    get loggerMeta() {
      return getSurveyLoggerMeta(self)
    },
    get dto(): UserSurveyAnswerDto {
      // Without a comment the key is left out altogether: the rating "2" gives { rating: 2 }.
      return { rating: Number(self.rating), ...(self.comment !== undefined && { comment: self.comment }) }
    },
    get promtRating(): boolean {
      return self.rating === undefined
    },
    get promtComment(): boolean {
      // The ratings "3" and "4" ask for no comment; nor does a survey that has one already.
      return self.comment === undefined && (self.rating === "1" || self.rating === "2")
    },
  }))
  .actions((self) => ({
    submitAnswer: asyncAction(self, () =>
      runRequest(
        self,
        "submitSmileysAnswer",
        upsertUserSurveyAnswer({ userSurveyKey: self.key, ...self.dto }),
      ),
    ),
  }))
  .actions((self) => ({
    // The rating has to be set before submitAnswer, whose dto reads it, and the status before
    // loggerMeta is read. Nobody waits for the request: if it fails, the rating stays and only
    // submitSmileysAnswerStatus shows the error.
    submitRating(rating: RatingAnswer) {
      self.rating = rating
      void self.submitAnswer()
      self.setStatus("initiated")
      const metadata = { answer: rating, ...self.loggerMeta }
      logger.recordUserAction("answer_survey_rating_question", self.key, metadata)
    },
    /** A comment that the server didn't take stays to be asked for. */
    submitComment: asyncAction(self, function* (comment: string): Flow<RequestOutcome> {
      // The new comment is passed beside dto because self.comment is still unset. The rating goes
      // along again, so this request also delivers one that failed to arrive earlier.
      const answer = { userSurveyKey: self.key, ...self.dto, comment }
      return yield* runRequest(self, "submitSmileysAnswer", upsertUserSurveyAnswer(answer), () => {
        self.comment = comment
        // Set before logging, so that the entry carries "completed".
        self.setStatus("completed")
        logger.recordUserAction("add_comment_survey_rating_question", self.key, self.loggerMeta)
      })
    }),
  }))

export interface UserRatingSurvey extends Instance<typeof UserRatingSurveyModel> {}

/**
 * Narrows a survey from the union to this model, which opens submitRating and submitComment to the
 * caller.
 */
export const isUserRatingSurvey = modelAsserter(UserRatingSurveyModel)
