import { type SnapshotIn, types } from "mobx-state-tree"

import { TooltipId } from "./TooltipId"
import { UserSurveyStatusModel } from "./UserSurveyStatusModel"

export type OnboardingId = "APP_ONBOARDING" | "CAREER_ONBOARDING"

export const SurveyStateModel = types.model({
  key: types.string,
  status: UserSurveyStatusModel,
  statusChangeDate: types.Date,
})

/** What the server remembers of what the user has seen and dismissed, on all devices. */
export const AccountConfigModel = types
  .model("UserConfig", {
    appSurveyStatus: types.optional(UserSurveyStatusModel, "unpresented"),
    /** `OnboardingId` values, and those that newer versions of the app may have added. */
    discardedOnboardings: types.array(types.string),
    dismissedAnnouncements: types.array(types.string),
    hasVisited: types.optional(types.model({ career: false }), {}),
    hideViewCareerFeedCta: false,
    lastJobsVisitDate: types.maybeNull(types.Date),
    shownTooltips: types.array(types.string),
    surveys: types.map(SurveyStateModel),
    /** The configuration as the server sent it. It may hold more than this version can read. */
    received: types.frozen<Record<string, unknown>>({}),
  })
  .views((self) => ({
    hasDiscarded(onboarding: OnboardingId) {
      return self.discardedOnboardings.includes(onboarding)
    },
    get showActivityGoToTicketsTooltip() {
      return !self.shownTooltips.includes(TooltipId.ActivityDetailGoToTicketActionButton)
    },
    get showCalendarTabTooltip() {
      return !self.shownTooltips.includes(TooltipId.CalendarTab)
    },
    get showFollowingTabTooltip() {
      return !self.shownTooltips.includes(TooltipId.HomeFollowingTab)
    },
    get showUpcomingTabTooltip() {
      return !self.shownTooltips.includes(TooltipId.HomeUpcomingTab)
    },
    get showTicketCounterTooltip() {
      return !self.shownTooltips.includes(TooltipId.TicketTypeCardCounter)
    },
  }))
  .views((self) => ({
    get showAppOnboarding() {
      return !self.hasDiscarded("APP_ONBOARDING")
    },
  }))

export type AccountConfigSnapshot = SnapshotIn<typeof AccountConfigModel>
