import { applySnapshot, getSnapshot, type Instance, type IStateTreeNode } from "mobx-state-tree"

import { updateAccountConfig } from "@/services/api/account/updateAccountConfig"

import { asyncAction, type Flow } from "../helpers/asyncAction"
import { createOptimisticChanges } from "../helpers/createOptimisticChanges"
import type { Environment } from "../helpers/Environment"
import { sendRequest } from "../helpers/sendRequest"
import { AccountConfigModel, type AccountConfigSnapshot, type OnboardingId } from "./AccountConfigModel"
import { toAccountConfigDto } from "./toAccountConfigDto"
import type { TooltipId } from "./TooltipId"
import type { UserSurveyStatus } from "./UserSurveyStatusModel"

type Self = IStateTreeNode & { config: Instance<typeof AccountConfigModel>; readonly env: Environment }
type SurveyProgress = { key: string; status: UserSurveyStatus; statusChangeDate: number }

/** What the user sees and dismisses, kept on the server for all their devices. */
export const withAccountConfig = (self: Self) => {
  const changes = createOptimisticChanges<AccountConfigSnapshot>()
  let unsent: ReturnType<typeof changes.open>[] = []
  let isSending = false

  const setConfig = (fields: Partial<AccountConfigSnapshot>) =>
    applySnapshot(self.config, { ...getSnapshot(self.config), ...fields })

  /** The server takes only whole configurations: one goes out at a time, always the newest. */
  const updateConfig = asyncAction(self, function* (fields: AccountConfigSnapshot): Flow {
    unsent.push(changes.open(getSnapshot(self.config), fields))
    setConfig(fields)
    if (isSending) return

    isSending = true
    while (unsent.length > 0) {
      const endings = unsent
      unsent = []
      const isSaved = yield* sendRequest(
        self,
        updateAccountConfig(toAccountConfigDto(getSnapshot(self.config))),
      )
      endings.forEach((end) => setConfig(end(isSaved)))
    }
    isSending = false
  })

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
        if (dismissedAnnouncements.includes(key)) return
        void updateConfig({ dismissedAnnouncements: [...dismissedAnnouncements, key] })
      },
      dev__resetConfig: asyncAction(self, function* (): Flow {
        if (__PRODUCTION__) return
        const defaults = getSnapshot(AccountConfigModel.create())
        if (yield* sendRequest(self, updateAccountConfig(toAccountConfigDto(defaults))))
          applySnapshot(self.config, defaults)
        else console.error("failed to reset account config")
      }),
    },
  }
}
