import { types } from "mobx-state-tree"

/** Whether a period's sale has ended, hasn't begun, or is on. */
export const MembershipPeriodStatusModel = types.enumeration("MembershipPeriodStatus", [
  "expired",
  "pending",
  "selling",
])
