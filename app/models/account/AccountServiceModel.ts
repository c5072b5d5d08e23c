import { cast, type SnapshotIn, toGenerator, typecheck, types } from "mobx-state-tree"

import { translate } from "@/i18n/I18nIndex"
import { getAccount } from "@/services/api/account/getAccount"
import { getErrorMessage, isClientOrServerProblem } from "@/services/api/ApiIndex"
import { logger } from "@/utils/logger/LoggerIndex"

import { asyncAction, type Flow } from "../helpers/asyncAction"
import { fittingFields } from "../helpers/fittingFields"
import { withEnvironment } from "../helpers/withEnvironment"
import { withRootStore } from "../helpers/withRootStore"
import { withStatus } from "../helpers/withStatus"
import { AccountConfigModel } from "./AccountConfigModel"
import { type Account, AccountModel } from "./AccountModel"

type AccountSnapshot = SnapshotIn<typeof AccountModel>

/** The text that the sign-in form shows for a failed load: the server's own, if it gave one. */
const failureText = (result: { kind: string }) => {
  const message = isClientOrServerProblem(result) ? getErrorMessage(result.error) : undefined
  return !message || message === "BAD_ERROR" ? translate("error.generic") : message
}

/** Holds the signed-in user's account for the whole app. */
export const AccountServiceModel = types
  .model("AccountService", {
    _account: types.maybe(AccountModel),
    getAccountError: types.maybe(types.string),
    /** Until the first load has ended, or turned out not to be needed. */
    initializing: true,
  })
  .extend(withStatus)
  .extend(withEnvironment)
  .extend(withRootStore)
  .views((self) => ({
    get account(): Account | undefined {
      return self._account
    },
    get hasAccount(): boolean {
      return self._account !== undefined
    },
    get hasRoleStudent(): boolean {
      return self._account?.studentAppWorkspace !== undefined
    },
    get shouldGetAccount(): boolean {
      return self._account === undefined && self.status !== "pending"
    },
  }))
  .views((self) => ({
    get showRoleStudentOnboardingScreen(): boolean {
      return self.hasAccount && !self.hasRoleStudent
    },
  }))
  .actions((self) => ({
    setAccount(account: AccountSnapshot): void {
      typecheck(AccountModel, account)
      const { rootStore } = self
      if (account.language !== rootStore.settingsStore.language) rootStore.setShouldFetchCategories()
      rootStore.settingsStore.setLanguage(account.language)

      const hasUpdatedSubjectAreas = self._account?.hasUpdatedSubjectAreas ?? false
      self._account = cast(account)
      self.initializing = false
      self.getAccountError = undefined
      self._account?.studentAppWorkspace?.setHasUpdatedSubjectAreas(hasUpdatedSubjectAreas)
    },
    finishInitializing() {
      self.initializing = false
    },
    reset() {
      self._account = undefined
      self.getAccountError = undefined
    },
  }))
  .actions((self) => ({
    /** Brings the rest of the app in line with the account that was just loaded. */
    accountDidLoad(account: Account): void {
      const { authService, settingsStore, userSurveyStore } = self.rootStore
      const workspace = account.studentAppWorkspace

      if (account.foodPreferences && !settingsStore.beenPromtedForFoodPreferences) {
        settingsStore.toggleBeenPromtedForFoodPreferences()
      }
      if (workspace?.isVerifiedStudent) authService.finishStudentVerification()
      userSurveyStore.setSurveys(account.config)
      if (workspace) {
        logger.setContext("account_org_node_config", {
          career_enabled: account.hasCareerEnabled,
          segmentation_type: workspace.segmentationType,
        })
      }
    },
  }))
  .actions((self) => ({
    getAccount: asyncAction(self, function* (): Flow {
      self.status = "pending"
      self.getAccountError = undefined
      try {
        const result = yield* toGenerator(self.env.api.call(getAccount))
        if (result.kind === "ok") {
          const { account, accountCountryNode } = result
          // The account refers to its node, so the node comes first.
          if (accountCountryNode) self.rootStore.rootNode.addZyrNode(accountCountryNode)
          self.setAccount({ ...account, config: fittingFields(AccountConfigModel, account.config) })
          self.status = "done"
          if (self.account) self.accountDidLoad(self.account)
        } else {
          self.status = "error"
          self.getAccountError = failureText(result)
          logger.apiError(result)
        }
      } catch (error) {
        self.getAccountError = translate("error.generic")
        logger.error(error)
        self.status = "error"
      }
      self.finishInitializing()
    }),
  }))
