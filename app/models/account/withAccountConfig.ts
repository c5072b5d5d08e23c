/*
 * Adds to the account the actions that change its configuration. Apart from the development reset,
 * they build the new value of one field from the present state and hand it to `updateConfig`,
 * which passes it to `save` along with `sendConfig`. The request then carries the whole
 * configuration, read at the moment of sending. `isUnsent` is shared by these changes and lets one
 * request stand for several of them.
 */
import { applySnapshot, getSnapshot, type Instance, type IStateTreeNode } from "mobx-state-tree"

import { asChange } from "@/services/api/asChange"
import { updateAccountConfig } from "@/services/api/account/updateAccountConfig"

import { asyncAction, type Flow } from "../helpers/asyncAction"
import type { Environment } from "../helpers/Environment"
import { isAccepted } from "../helpers/isAccepted"
import { sendRequest } from "../helpers/sendRequest"
import { AccountConfigModel, type AccountConfigSnapshot, type OnboardingId } from "./AccountConfigModel"
import { toAccountConfigDto } from "./toAccountConfigDto"
import type { TooltipId } from "./TooltipId"
import type { UserSurveyStatus } from "./UserSurveyStatusModel"
import type { withAccountSaves } from "./withAccountSaves"

type Self = IStateTreeNode & {
  config: Instance<typeof AccountConfigModel>
  readonly env: Environment
  readonly save: ReturnType<typeof withAccountSaves>["views"]["save"]
}
type SurveyProgress = { key: string; status: UserSurveyStatus; statusChangeDate: number }

/** What the user sees and dismisses, kept on the server for all their devices. */
export const withAccountConfig = (self: Self) => {
  // Up from a change until a request sets out with it, and up again when that request fails.
  let isUnsent = false

  /** The server takes only whole configurations: an earlier request may have taken this change along. */
  const sendConfig = async ({ received: _, ...fields }: AccountConfigSnapshot) => {
    if (!isUnsent) return fields
    // Lowered before the configuration is read and sent: a change made while the request is out
    // raises it again and so gets a request of its own.
    isUnsent = false
    const isSaved = await isAccepted(
      self.env,
      asChange(updateAccountConfig(toAccountConfigDto(getSnapshot(self.config)))),
    )
    if (isSaved) return fields
    // Otherwise a change still waiting its turn would take the failed request for its own and
    // count as saved.
    isUnsent = true
    return undefined
  }

  const updateConfig = (fields: AccountConfigSnapshot) => {
    // Must come before `save`, as `sendConfig` skips the request while the flag is down.
    isUnsent = true
    // What all of them have in common makes one wait for the other.
    const { received } = getSnapshot(self.config)
    return self.save({ received, ...fields }, sendConfig)
  }

  return {
    actions: {
      updateConfig,
      toggleTooltip(id: TooltipId) {
        const { shownTooltips } = self.config
        if (!shownTooltips.includes(id)) void updateConfig({ shownTooltips: [...shownTooltips, id] })
      },
      discardOnboarding(id: OnboardingId) {
        const { discardedOnboardings, hasDiscarded } = self.config
        if (!hasDiscarded(id)) void updateConfig({ discardedOnboardings: [...discardedOnboardings, id] })
      },
      setConfigSurvey(survey: SurveyProgress) {
        const { surveys } = getSnapshot(self.config)
        // Replaces an earlier entry of the same key and keeps those of the other surveys.
        void updateConfig({ surveys: { ...surveys, [survey.key]: survey } })
      },
      setLastJobsVisitDate() {
        void updateConfig({ lastJobsVisitDate: Date.now() })
      },
      setHasVisited(key: "career") {
        void updateConfig({ hasVisited: { ...getSnapshot(self.config.hasVisited), [key]: true } })
      },
      dimissAnnouncement(key: string) {
        const { dismissedAnnouncements } = self.config
        // The caller gets a promise only when there is something to save.
        if (dismissedAnnouncements.includes(key)) return undefined
        return updateConfig({ dismissedAnnouncements: [...dismissedAnnouncements, key] })
      },
      dev__resetConfig: asyncAction(self, function* (): Flow {
        if (__PRODUCTION__) return
        const defaults = getSnapshot(AccountConfigModel.create())
        // Here the defaults show only after the server has accepted them.
        if (yield* sendRequest(self, updateAccountConfig(toAccountConfigDto(defaults))))
          applySnapshot(self.config, defaults)
        else console.error("failed to reset account config")
      }),
    },
  }
}
