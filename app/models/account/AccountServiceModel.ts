import { cast, toGenerator, types } from "mobx-state-tree"

import { type Language, translate } from "@/i18n/I18nIndex"
import { deleteAccount } from "@/services/api/account/deleteAccount"
import { getAccount } from "@/services/api/account/getAccount"
import { updateAccount } from "@/services/api/account/updateAccount"
import { getErrorMessage, isClientOrServerProblem, type RequestFunction } from "@/services/api/ApiIndex"
import { mayBeDone } from "@/services/api/mayBeDone"
import { logger } from "@/utils/logger/LoggerIndex"

import { asyncAction, type Flow } from "../helpers/asyncAction"
import { checkType } from "../helpers/checkType"
import { pressClock } from "../helpers/pressClock"
import { resetStatus } from "../helpers/resetStatus"
import type { Good } from "../helpers/runRequest"
import { sendRequest } from "../helpers/sendRequest"
import { type RequestOutcome, status } from "../helpers/status"
import { withEnvironment } from "../helpers/withEnvironment"
import { withRootStore } from "../helpers/withRootStore"
import { withStatus } from "../helpers/withStatus"
import { type Account, AccountModel, type AccountSnapshot } from "./AccountModel"
import { toAccountSnapshot } from "./toAccountSnapshot"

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
  .volatile(status("updateAccountLanguage"))
  .volatile(status("updateFoodPrefs"))
  .volatile(status("deleteAccount"))
  .volatile(() => ({
    /** The answer to an earlier deletion was lost. */
    mayBeDeleted: false,
    latestLoad: 0,
  }))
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
      checkType(AccountModel, account)
      const { rootStore } = self
      const { showMainStack } = rootStore
      for (const workspace of account.workspaces ?? []) {
        if ("zyrNode" in workspace && !rootStore.rootNode.descendantByKey(String(workspace.zyrNode))) {
          throw new Error("The student's place is missing from the tree")
        }
      }
      if (self._account?.uid === account.uid) self._account.setSelf(account)
      else self._account = cast(account)
      self.initializing = false
      self.getAccountError = undefined

      // One that the server may still refuse doesn't reach the device.
      if (self.updateAccountLanguageStatus === "pending") return
      const { language } = self._account ?? account
      // New categories take the screens away. Whoever is using them gets those with the restart.
      if (language !== rootStore.settingsStore.language && !showMainStack)
        rootStore.setShouldFetchCategories()
      rootStore.settingsStore.setLanguage(language)
    },
    setMayBeDeleted() {
      self.mayBeDeleted = true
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
    takeLoad({ account, accountCountryNode }: Good<Awaited<ReturnType<typeof getAccount>>>) {
      // A load that was started later may have answered before.
      if (pressClock.isBefore(self.latestLoad)) return
      self.latestLoad = pressClock.getKnown()

      // The account refers to its node, so the node comes first.
      if (accountCountryNode) self.rootStore.rootNode.addZyrNode(accountCountryNode)
      self.setAccount(toAccountSnapshot(account, self.rootStore.settingsStore.language))
      if (self.account) self.accountDidLoad(self.account)
    },
  }))
  .actions((self) => ({
    getAccount: asyncAction(self, function* (): Flow {
      self.status = "pending"
      self.getAccountError = undefined
      try {
        const takeReply = pressClock.startRequest()
        const result = yield* toGenerator(self.env.api.call(getAccount))
        if (result.kind === "ok") {
          takeReply(() => self.takeLoad(result))
          self.status = "done"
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
  .actions((self) => ({
    toggleNotification() {
      const { account } = self
      return account?.update({ enableAutoSubscribeToPost: !account.enableAutoSubscribeToPost })
    },
    setAutoConfirmConnect(isOn = !self.account?.enableAutoConfirmConnectCompany) {
      return self.account?.update({ enableAutoConfirmConnectCompany: isOn })
    },
    updateFCMToken: asyncAction(self, function* (fcmToken: string): Flow {
      yield* sendRequest(self, updateAccount({ fcmToken }))
    }),
    /** Changes the account's language and then the device's, which restarts the app. Tells whether the server took it. */
    updateAccountLanguage: asyncAction(
      self,
      function* (language: Language, setLocalLanguage: boolean = true): Flow<boolean> {
        self.updateAccountLanguageStatus = "pending"
        const isSaved: boolean = self.account ? yield self.account.update({ language }) : true
        self.updateAccountLanguageStatus = isSaved ? "done" : "error"
        if (isSaved) logger._record("update_account_language")
        // The next load of the account would take back what the server has refused.
        if (isSaved && setLocalLanguage) self.rootStore.settingsStore.setLanguage(language)
        return isSaved
      },
    ),
    /** Shows the text once the server has it. */
    updateFoodPrefs: asyncAction(self, function* (foodPreferences: string): Flow<RequestOutcome> {
      const { account } = self
      self.updateFoodPrefsStatus = "pending"
      const held = { foodPreferences: account?.foodPreferences }
      const change = { foodPreferences }
      const isSaved: boolean = account ? yield account.saveFields(held, change, change) : false
      if (isSaved) logger._record("update_food_preferences")
      return (self.updateFoodPrefsStatus = isSaved ? "done" : "error")
    }),
    resetFoodPrefsStatus() {
      resetStatus(self, "updateFoodPrefs")
    },
    /**
     * Deletes the account and signs out, which resets the stores. Answers false when the account is still there;
     * on success this store is gone by then, and the answer may be undefined.
     */
    deleteAccount: asyncAction(self, function* (): Flow<boolean> {
      const { account } = self
      if (!account) {
        self.deleteAccountStatus = "error"
        return false
      }
      if (self.deleteAccountStatus === "pending") return false

      logger._record("delete_account", {
        user_id: account.uid,
        org_node_key: account.studentAppWorkspace?.zyrNode.key ?? null,
      })
      self.deleteAccountStatus = "pending"
      const request: RequestFunction<{ kind: string }> = async (client) => {
        const result = await deleteAccount(self.mayBeDeleted)(client)
        if (mayBeDone(result)) self.setMayBeDeleted()
        return result
      }
      if (!(yield* sendRequest(self, request))) {
        self.deleteAccountStatus = "error"
        return false
      }
      logger.reset()
      try {
        yield self.env.authSvc.signOut()
        self.deleteAccountStatus = "done"
      } catch (error) {
        logger.error(error)
        self.deleteAccountStatus = "error"
      }
      return true
    }),
  }))
