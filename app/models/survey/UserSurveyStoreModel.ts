import { types } from "mobx-state-tree"

import { Time } from "@/utils/Time"
import { logger } from "@/utils/logger/LoggerIndex"

import type { UserSurveyStatus } from "../account/UserSurveyStatusModel"
import { hasPassed } from "../helpers/hasPassed"
import { withAccount } from "../helpers/withAccount"
import { type UserSurvey, UserSurveyModel } from "./UserSurveyModel"

type SurveyProgress = { status: UserSurveyStatus; statusChangeDate: Date }

/** The surveys that the home feed asks, one at a time. */
export const UserSurveyStoreModel = types
  .model("UserSurveyStoreService", { surveys: types.map(UserSurveyModel) })
  .extend(withAccount)
  .views((self) => ({
    surveyByKey(key: string): UserSurvey | undefined {
      return self.surveys.get(key)
    },
    get surveysByIndex(): UserSurvey[] {
      return [...self.surveys.values()].sort((a, b) => a.index - b.index)
    },
  }))
  .views((self) => ({
    get nextSurvey(): UserSurvey | null {
      const isAskable = ({ presentable, isAppSurvey }: UserSurvey) =>
        presentable && (!isAppSurvey || (self.account?.showAppSurvey ?? false))
      return self.surveysByIndex.find(isAskable) ?? null
    },
    /** The first in their order that is closed, not the one that was closed last. */
    get previousSurvey(): UserSurvey | null {
      return self.surveysByIndex.find(({ discarded }) => discarded) ?? null
    },
  }))
  .views((self) => ({
    /** Surveys keep their distance: the first that was closed gives the others a day's rest. */
    get showNextSurvey(): boolean {
      const closedAt = self.previousSurvey?.statusChangeDate
      return self.nextSurvey !== null && (!closedAt || hasPassed(closedAt.getTime() + Time.DAY))
    },
  }))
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
    /** The feed has brought it into view. */
    setNextSurveyToSeen() {
      const { nextSurvey } = self
      if (!nextSurvey) return
      if (nextSurvey.isAppSurvey) logger.recordUserAction("view_event_feed_app_survey")
      logger.recordUserAction("view_event_feed_survey", nextSurvey.key, nextSurvey.loggerMeta)
      if (nextSurvey.status === "unseen") nextSurvey.setStatus("seen")
    },
  }))
