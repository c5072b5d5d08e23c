/*
 * Adds a two-way answer to the base survey and sends it to the server. submitAnswer moves the
 * survey to "initiated", stores the answer, logs it and then sends what dto makes of it. The views
 * read the same fields, so the order of these steps decides what is logged and sent.
 */
import { type Instance, types } from "mobx-state-tree"

import { translate } from "@/i18n/I18nIndex"
import {
  upsertUserSurveyAnswer,
  type UserSurveyAnswerDto,
} from "@/services/api/survey/upsertUserSurveyAnswer"
import { logger } from "@/utils/logger/LoggerIndex"

import { asOpenChange } from "../helpers/asOpenChange"
import { asyncAction, type Flow } from "../helpers/asyncAction"
import { runRequest } from "../helpers/runRequest"
import { status } from "../helpers/status"
import { BaseSurveyModel } from "./BaseSurveyModel"
import { getSurveyLoggerMeta } from "./getSurveyLoggerMeta"
import { USER_SURVEY_BINARY_TYPE } from "./surveyKeys"

/** The ends of the scale that the server keeps for all surveys. */
const BinaryAnswerModel = types.enumeration("BinaryAnswer", ["1", "4"])

export type BinaryAnswer = typeof BinaryAnswerModel.Type

/** A question with two answers to choose from. */
export const UserBinarySurveyModel = BaseSurveyModel.named("UserBinarySurvey")
  .props({
    answer: types.maybe(BinaryAnswerModel),
    type: types.literal(USER_SURVEY_BINARY_TYPE),
  })
  .volatile(status("submitBinaryAnswer"))
  .views((self) => ({
    /** What the first and the second button say. */
    get options() {
      // These keys count the buttons and are not answers: the second button has the key "2", while
      // submitAnswer takes "1" or "4".
      return {
        "1": `🚚 ${translate("user-survey.binary.default-option.yes")}`,
        "2": `🏠 ${translate("user-survey.binary.default-option.no")}`,
      }
    },
    get loggerMeta() {
      return getSurveyLoggerMeta(self)
    },
    get dto(): UserSurveyAnswerDto {
      // The answer "4" becomes { rating: 4 }. Without an answer the rating would be NaN, so read
      // this only once the answer is set.
      return { rating: Number(self.answer) }
    },
    get promt(): boolean {
      return self.answer === undefined
    },
  }))
  .actions((self) => ({
    submitAnswer: asyncAction(self, function* (answer: BinaryAnswer): Flow {
      // Comes before the log entry, so that loggerMeta reports "initiated" and not the status
      // before it.
      self.setStatus("initiated")
      self.answer = answer
      logger.recordUserAction("answer_survey_binary_question", self.key, { answer, ...self.loggerMeta })
      const request = upsertUserSurveyAnswer({ userSurveyKey: self.key, ...self.dto })
      yield* runRequest(self, "submitBinaryAnswer", asOpenChange(request))
    }),
  }))

export interface UserBinarySurvey extends Instance<typeof UserBinarySurveyModel> {}
