/*
 * Holds the part of an application that comes with its full record: dates, history and requested
 * periods. Views for the latest entry and its note rely on the order of statusUpdates, which
 * nothing here sorts.
 */
import { types } from "mobx-state-tree"

import {
  type MembershipApplicationStatusUpdate,
  MembershipApplicationStatusUpdateModel,
} from "./MembershipApplicationStatusUpdateModel"
import {
  type RequestedMembershipPeriod,
  RequestedMembershipPeriodModel,
} from "./RequestedMembershipPeriodModel"

export const MembershipApplicationDetailsModel = types
  .model("MembershipApplicationDetails", {
    createdAt: types.Date,
    requestedMembershipPeriods: types.maybeNull(types.map(RequestedMembershipPeriodModel)),
    statusUpdatedAt: types.Date,
    /** The newest first. */
    statusUpdates: types.array(MembershipApplicationStatusUpdateModel),
  })
  .views((self) => ({
    // Undefined while the history is empty.
    get latestStatusUpdate(): MembershipApplicationStatusUpdate | undefined {
      return self.statusUpdates[0]
    },
    // Null stays null, whereas an empty map gives an empty list.
    get requestedMembershipPeriodList(): RequestedMembershipPeriod[] | null {
      const periods = self.requestedMembershipPeriods
      return periods && [...periods.values()]
    },
  }))
  .views((self) => ({
    // Stands in a later views block because it builds on latestStatusUpdate. A missing entry and a
    // missing note both give null.
    get reviewersNote(): string | null {
      return self.latestStatusUpdate?.note ?? null
    },
  }))
