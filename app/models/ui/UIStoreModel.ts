/*
 * Keeps flags, onboarding states, dialog texts and a selected node in one part of the state tree.
 * Each field has a default, so an empty snapshot is enough to create it. Views work out what to
 * show from these fields or from the account's config, and actions change them.
 */
import { types } from "mobx-state-tree"

import type { TxKeyPath } from "@/i18n/I18nIndex"

import { withRootStore } from "../helpers/withRootStore"
import { withSetPropAction } from "../helpers/withSetPropAction"
import { type ZyrNode, ZyrNodeModel } from "../zyr-node/ZyrNodeModel"
import { EasterEggStatusModel } from "./EasterEggStatusModel"
import { type OnboardingStatus, OnboardingStatusModel } from "./OnboardingStatusModel"

type UpdateDialogTexts = { titleTx: TxKeyPath; informationTx: TxKeyPath }

/**
 * "unmounting" counts as showing, so the onboarding stays until that state is left.
 * "prohibitPrompt", "postponed" and "discarded" don't show it.
 */
const showingStatuses: OnboardingStatus[] = ["active", "unmounting", "prompting", "promptPending"]

/** Interface state that more than one screen needs and that belongs to no entity. */
export const UIStoreModel = types
  .model("UIStore", {
    appOnboardingStatus: types.optional(OnboardingStatusModel, "prompting"),
    careerOnboardingStatus: types.optional(OnboardingStatusModel, "prompting"),
    campusExplorer: types.optional(
      types.model("CampusExplorerUI", { selectedZyrNode: types.maybe(types.reference(ZyrNodeModel)) }),
      {},
    ),
    companySheetWillDismiss: false,
    hideHomeFollowingTooltip: false,
    hideHomeUpcomingTooltip: false,
    jobSheetWillDismiss: false,
    showRequiredMembershipsToaster: false,
    showTransferTicketInfo: false,
    showUpdateToReceiveTicketDialog: false,
    updateDialog: types.maybe(types.frozen<UpdateDialogTexts>()),
    easterEggs: types.optional(
      types
        .model("EasterEggs", {
          qvHunt: EasterEggStatusModel,
          offerMic: EasterEggStatusModel,
          plgAppSearch: EasterEggStatusModel,
          plgOffer: EasterEggStatusModel,
        })
        .extend(withSetPropAction),
      {},
    ),
  })
  .extend(withRootStore)
  .extend(withSetPropAction)
  .views((self) => ({
    get showAppOnboarding() {
      return showingStatuses.includes(self.appOnboardingStatus)
    },
    get showCareerOnboarding() {
      return showingStatuses.includes(self.careerOnboardingStatus)
    },
    get showCalendarTabTooltip(): boolean {
      // False without an account, and also when the config leaves the flag out.
      return self.rootStore.accountService.account?.config.showCalendarTabTooltip ?? false
    },
  }))
  .actions((self) => ({
    // "postponed" lasts only until the store is next created: a snapshot that holds it comes back
    // as "prompting", which shows the onboarding again. Other states, such as "discarded", are
    // kept.
    afterCreate() {
      if (self.appOnboardingStatus === "postponed") self.appOnboardingStatus = "prompting"
      if (self.careerOnboardingStatus === "postponed") self.careerOnboardingStatus = "prompting"
    },
    setCompanySheetWillDismiss(willDismiss: boolean) {
      self.companySheetWillDismiss = willDismiss
    },
    setJobSheetWillDismiss(willDismiss: boolean) {
      self.jobSheetWillDismiss = willDismiss
    },
    setShowTransferTicketInfo(isShown: boolean) {
      self.showTransferTicketInfo = isShown
    },
    // Without texts this clears the dialog.
    showUpdateDialog(texts?: UpdateDialogTexts) {
      self.updateDialog = texts
    },
    setSelectedExplorerZyrNode(zyrNode: ZyrNode) {
      // Compares by key, so choosing the selected node again writes nothing. The field is a
      // reference, so the node itself must live elsewhere in the same tree.
      if (self.campusExplorer.selectedZyrNode?.key !== zyrNode.key) {
        self.campusExplorer.selectedZyrNode = zyrNode
      }
    },
  }))
