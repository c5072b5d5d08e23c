import { applySnapshot, getSnapshot, type Instance, toGenerator, types } from "mobx-state-tree"

import { updateAccountConfig } from "@/services/api/account/updateAccountConfig"
import { Time } from "@/utils/Time"
import { logger } from "@/utils/logger/LoggerIndex"

import { asyncAction, type Flow } from "../helpers/asyncAction"
import { withEnvironment } from "../helpers/withEnvironment"
import { LanguageModel } from "../settings/LanguageModel"
import { APP_SURVEY_KEY } from "../survey/surveyKeys"
import type { ZyrNode } from "../zyr-node/ZyrNodeModel"
import { AccountConfigModel, type AccountConfigSnapshot, type OnboardingId } from "./AccountConfigModel"
import type { StudentAppWorkspace } from "./StudentAppWorkspaceModel"
import type { TooltipId } from "./TooltipId"
import type { UserSurveyStatus } from "./UserSurveyStatusModel"
import { WorkspaceModel } from "./WorkspaceModel"

const APP_SURVEY_AGE = 2 * Time.WEEK

/** The signed-in user's own account. */
export const AccountModel = types
  .model("Account", {
    uid: types.identifier,
    config: types.optional(AccountConfigModel, {}),
    createdAt: types.Date,
    email: types.string,
    enableAutoConfirmConnectCompany: types.boolean,
    enableAutoSubscribeToPost: types.boolean,
    firstName: types.string,
    language: LanguageModel,
    lastName: types.string,
    workspaces: types.array(WorkspaceModel),
  })
  .extend(withEnvironment)
  .views((self) => ({
    get fullName() {
      return `${self.firstName} ${self.lastName}`
    },
    get studentAppWorkspace() {
      return self.workspaces.find(
        (workspace): workspace is StudentAppWorkspace => workspace.type === "student",
      )
    },
    /** Old enough to be asked what they think of the app. */
    get showAppSurvey() {
      return Date.now() - self.createdAt.getTime() > APP_SURVEY_AGE
    },
  }))
  .views((self) => ({
    get foodPreferences() {
      return self.studentAppWorkspace?.foodPreferences ?? null
    },
    get hasUpdatedSubjectAreas() {
      return self.studentAppWorkspace?.hasUpdatedSubjectAreas ?? false
    },
    get hasSubjectAreas() {
      return self.studentAppWorkspace?.hasSubjectAreas ?? false
    },
    /** One node with career enabled is enough, from the student's own up to the root. */
    get hasCareerEnabled(): boolean {
      let node: ZyrNode | null = self.studentAppWorkspace?.zyrNode ?? null
      while (node && !node.config?.careerEnabled) node = node.parent
      return node !== null
    },
  }))
  .actions((self) => ({
    setConfig(config: AccountConfigSnapshot) {
      applySnapshot(self.config, config)
    },
  }))
  .actions((self) => ({
    /** Changes the configuration at once, and takes the change back when the server refuses it. */
    updateConfig: asyncAction(self, function* (changes: AccountConfigSnapshot): Flow {
      const previous = getSnapshot(self.config)
      try {
        self.setConfig({ ...previous, ...changes })
        const request = updateAccountConfig(getSnapshot(self.config))
        const result = yield* toGenerator(self.env.api.call(request))
        if (result.kind === "ok") return
        logger.apiError(result)
      } catch (error) {
        logger.error(error)
      }
      self.setConfig(previous)
    }),
  }))
  .actions((self) => ({
    toggleTooltip(id: TooltipId) {
      const { shownTooltips } = self.config
      if (!shownTooltips.includes(id)) void self.updateConfig({ shownTooltips: [...shownTooltips, id] })
    },
    discardOnboarding(id: OnboardingId) {
      if (self.config.hasDiscarded(id)) return
      void self.updateConfig({ discardedOnboardings: [...self.config.discardedOnboardings, id] })
    },
    setConfigSurvey(survey: { key: string; status: UserSurveyStatus; statusChangeDate: number }) {
      const { surveys } = getSnapshot(self.config)
      void self.updateConfig({ surveys: { ...surveys, [survey.key]: survey } })
    },
  }))
  .actions((self) => ({
    afterAttach() {
      void logger.analytics.logSignIn(self.uid)

      // An earlier version kept the state of this one survey in a field of its own.
      const { appSurveyStatus, surveys } = self.config
      if (appSurveyStatus === "initiated" && surveys.get(APP_SURVEY_KEY)?.status !== "completed") {
        self.setConfigSurvey({ key: APP_SURVEY_KEY, status: "completed", statusChangeDate: Date.now() })
      }
    },
  }))

export interface Account extends Instance<typeof AccountModel> {}
