import { types } from "mobx-state-tree"

/** Whether the student applied, or the department invited them. */
export const MembershipApplicationTypeModel = types.enumeration("MembershipApplicationType", [
  "application",
  "invitation",
])
