import { type Instance, types } from "mobx-state-tree"

import { withRootStore } from "../helpers/withRootStore"
import { type MembershipType, MembershipTypeModel } from "../membership/MembershipTypeModel"
import { CombinationTypeModel } from "./CombinationTypeModel"

/** The memberships that a buyer must hold. Those that the membership store lacks drop out. */
export const RequiredMembershipsModel = types
  .model("RequiredMemberships", {
    combinationType: CombinationTypeModel,
    membershipTypes: types.array(types.safeReference(MembershipTypeModel, { acceptsUndefined: false })),
  })
  .extend(withRootStore)
  .views((self) => ({
    get accountIsEligible(): boolean {
      const { activeMembershipKeys } = self.rootStore.membershipStore
      const isActive = ({ key }: { key: string }) => activeMembershipKeys.includes(key)
      return self.combinationType === "all"
        ? self.membershipTypes.every(isActive)
        : self.membershipTypes.some(isActive)
    },
    get activeMemberships(): MembershipType[] {
      return self.membershipTypes.filter(({ isActive }) => isActive)
    },
    get membershipTypeCount(): number {
      return self.membershipTypes.length
    },
  }))
  .views((self) => ({
    get activeMembershipCount(): number {
      return self.activeMemberships.length
    },
  }))
  .views((self) => ({
    get hasUnconnectedMemberships(): boolean {
      return self.activeMembershipCount < self.membershipTypeCount
    },
  }))

export interface RequiredMemberships extends Instance<typeof RequiredMembershipsModel> {}
