import { types } from "mobx-state-tree"

/** "awaiting_completion" is approved or invited: the student can buy a period. */
export const MembershipApplicationStatusModel = types.enumeration("MembershipApplicationStatus", [
  "pending_review",
  "rejected",
  "withdrawn",
  "needs_more_info",
  "awaiting_completion",
  "completed",
])
