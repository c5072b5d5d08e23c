import { types } from "mobx-state-tree"

import { isNotNull } from "@/utils/isNotNull"

import { withRootStore } from "../helpers/withRootStore"
import { CombinationTypeModel } from "../ticket/CombinationTypeModel"
import type { MembershipType } from "./MembershipTypeModel"

/** The memberships that a membership type requires. Those that the store doesn't hold don't count. */
export const RequiredMembershipTypesModel = types
  .model("RequiredMembershipTypes", {
    combinationType: CombinationTypeModel,
    /** The membership types' keys, each under itself. */
    membershipTypes: types.map(types.string),
  })
  .extend(withRootStore)
  .views((self) => ({
    get membershipTypeList(): MembershipType[] {
      const { membershipTypeByKey } = self.rootStore.membershipStore
      return [...self.membershipTypes.keys()].map(membershipTypeByKey).filter(isNotNull)
    },
  }))
