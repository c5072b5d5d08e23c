import { types } from "mobx-state-tree"

/** Whether all of the listed memberships are required, or any one of them. */
export const CombinationTypeModel = types.enumeration("CombinationType", ["all", "any"])
