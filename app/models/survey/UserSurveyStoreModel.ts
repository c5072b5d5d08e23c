import { types } from "mobx-state-tree"

import type { UserSurveyStatus } from "../account/UserSurveyStatusModel"
import { UserSurveyModel } from "./UserSurveyModel"

type SurveyProgress = { status: UserSurveyStatus; statusChangeDate: Date }

export const UserSurveyStoreModel = types
  .model("UserSurveyStoreService", { surveys: types.map(UserSurveyModel) })
  .actions((self) => ({
    /** Takes over how far the user has come, on whatever device that was. */
    setSurveys({ surveys }: { surveys: { get(key: string): SurveyProgress | undefined } }) {
      for (const survey of self.surveys.values()) {
        const progress = surveys.get(survey.key)
        if (!progress) continue
        // An answer that was begun before the app stopped is not asked for again.
        survey.status = progress.status === "initiated" ? "completed" : progress.status
        survey.statusChangeDate = new Date(progress.statusChangeDate)
      }
    },
  }))
