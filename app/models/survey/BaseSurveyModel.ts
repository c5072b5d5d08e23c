import { types } from "mobx-state-tree"

import { type UserSurveyStatus, UserSurveyStatusModel } from "../account/UserSurveyStatusModel"
import { withAccount } from "../helpers/withAccount"
import { withEnvironment } from "../helpers/withEnvironment"
import { APP_SURVEY_KEY } from "./surveyKeys"

/** What all surveys have in common. */
export const BaseSurveyModel = types
  .model("UserSurveyService", {
    /** Shared with the server. */
    key: types.identifier,
    /** Its turn: the lowest comes first. */
    index: types.number,
    question: types.string,
    status: UserSurveyStatusModel,
    statusChangeDate: types.maybe(types.Date),
  })
  .extend(withAccount)
  .extend(withEnvironment)
  .views((self) => ({
    get discarded(): boolean {
      return self.status === "completed" || self.status === "dismissed"
    },
    get isAppSurvey(): boolean {
      return self.key === APP_SURVEY_KEY
    },
  }))
  .views((self) => ({
    get presentable(): boolean {
      return !self.discarded
    },
  }))
  .actions((self) => ({
    /** The account's configuration carries it to the user's other devices. */
    setStatus(status: UserSurveyStatus) {
      const now = Date.now()
      self.status = status
      self.statusChangeDate = new Date(now)
      self.account?.setConfigSurvey({ key: self.key, status, statusChangeDate: now })
    },
  }))
