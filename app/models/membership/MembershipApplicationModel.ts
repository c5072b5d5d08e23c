/*
 * Models an application and answers what the student can do next: pay, correct the answers or ask
 * for another review. The status is there from the start, while the details may be absent, so the
 * views have a result for that case too. The guards at the end build on each other and narrow an
 * unknown value to an application, to one with details, and to one with requested periods.
 */
import dayjs from "dayjs"
import { type Instance, type SnapshotIn, types } from "mobx-state-tree"

import { translate } from "@/i18n/I18nIndex"
import { formatDay } from "@/utils/formatDay"
import { isSameSet } from "@/utils/isSameSet"

import { modelAsserter } from "../helpers/modelAsserter"
import { MembershipApplicationDetailsModel } from "./MembershipApplicationDetailsModel"
import { MembershipApplicationStatusModel } from "./MembershipApplicationStatusModel"
import { MembershipApplicationTypeModel } from "./MembershipApplicationTypeModel"

/** The student's application for a membership type, or the invitation to it. */
export const MembershipApplicationModel = types
  .model("MembershipApplication", {
    key: types.identifier,
    status: MembershipApplicationStatusModel,
    type: MembershipApplicationTypeModel,
    /** There once the membership type has been loaded in full. */
    details: types.maybe(MembershipApplicationDetailsModel),
  })
  .views((self) => ({
    get lastUpdatedAtLabel(): string | null {
      if (!self.details) return null
      const updatedAt = dayjs(self.details.statusUpdatedAt)
      return translate("membership-application.detail-screen.last-updated-at-date-and-time", {
        date: formatDay(updatedAt, "D MMM, YYYY"),
        time: updatedAt.format("HH:mm"),
      })
    },
    /** Whether it is for just these. Right after it was sent, nobody knows. */
    isForPeriods(keys: string[]): boolean | undefined {
      // Undefined means unknown and must be told apart from false. It results from absent details
      // and from periods that are null; an empty map counts as known and is compared.
      const periods = self.details?.requestedMembershipPeriods
      return periods ? isSameSet([...periods.keys()], keys) : undefined
    },
    // Stays false until the details are loaded, even if the status already allows a purchase.
    get shouldCheckout(): boolean {
      return Boolean(self.details) && self.status === "awaiting_completion"
    },
    // Both conditions are needed. A list can bring the status "pending_review" while older details
    // are kept, whose latest entry still has the reason "answers"; the status then makes this
    // false.
    get requestedAnswersUpdate(): boolean {
      const reason = self.details?.latestStatusUpdate?.needsMoreInfoReason
      return self.status === "needs_more_info" && reason === "answers"
    },
    // The counterpart for the reason "other". If the latest entry has no reason, both are false.
    get shouldRequestReview(): boolean {
      const reason = self.details?.latestStatusUpdate?.needsMoreInfoReason
      return self.status === "needs_more_info" && reason === "other"
    },
  }))

export interface MembershipApplication extends Instance<typeof MembershipApplicationModel> {}
export type MembershipApplicationSnapshot = SnapshotIn<typeof MembershipApplicationModel>

type Details = NonNullable<MembershipApplication["details"]>
type RequestedPeriods = NonNullable<Details["requestedMembershipPeriods"]>

export type MembershipApplicationWithDetails = MembershipApplication & { details: Details }
/**
 * Narrows the list along with the map, since the list is null exactly when the map is.
 */
export type MembershipApplicationWithRequestedPeriods = MembershipApplication & {
  details: Details & { requestedMembershipPeriods: RequestedPeriods; requestedMembershipPeriodList: object[] }
}

export const isMembershipApplication = modelAsserter(MembershipApplicationModel)

/**
 * Compares with undefined, which is how types.maybe represents a missing value.
 */
export const isFullMembershipApplication = (value: unknown): value is MembershipApplicationWithDetails =>
  isMembershipApplication(value) && value.details !== undefined

/**
 * Here the missing value is null, because the periods are a types.maybeNull. An empty map passes.
 */
export const isFullMembershipApplicationWithRequestedPeriods = (
  value: unknown,
): value is MembershipApplicationWithRequestedPeriods =>
  isFullMembershipApplication(value) && value.details.requestedMembershipPeriods !== null
