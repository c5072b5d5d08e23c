import { types } from "mobx-state-tree"

/** How one becomes a member. */
export const MembershipTypeTypeModel = types.enumeration("MembershipTypeType", [
  "standard",
  "needs_approval",
  "invite_only",
])
