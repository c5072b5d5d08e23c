import { type Instance, types } from "mobx-state-tree"

import { translate } from "@/i18n/I18nIndex"

import { UserSurveyStatusModel } from "../account/UserSurveyStatusModel"
import { APP_SURVEY_KEY } from "./surveyKeys"

const BaseSurveyModel = types
  .model("UserSurveyService", {
    key: types.identifier,
    index: types.number,
    question: types.string,
    status: UserSurveyStatusModel,
    statusChangeDate: types.maybe(types.Date),
  })
  .views((self) => ({
    get discarded() {
      return self.status === "completed" || self.status === "dismissed"
    },
    get isAppSurvey() {
      return self.key === APP_SURVEY_KEY
    },
  }))

const UserRatingSurveyModel = BaseSurveyModel.named("UserRatingSurvey").props({
  type: types.literal("rating"),
})

const UserBinarySurveyModel = BaseSurveyModel.named("UserBinarySurvey").props({
  type: types.literal("binary"),
  options: types.optional(types.model({ "1": types.string, "2": types.string }), () => ({
    "1": `🚚 ${translate("user-survey.binary.default-option.yes")}`,
    "2": `🏠 ${translate("user-survey.binary.default-option.no")}`,
  })),
})

export const UserSurveyModel = types.union(UserRatingSurveyModel, UserBinarySurveyModel)

export type UserSurvey = Instance<typeof UserSurveyModel>
