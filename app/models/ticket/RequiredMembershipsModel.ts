import { type Instance, types } from "mobx-state-tree"

import { withRootStore } from "../helpers/withRootStore"
import { type MembershipType, MembershipTypeModel } from "../membership/MembershipTypeModel"
import { CombinationTypeModel } from "./CombinationTypeModel"

/** The memberships that a buyer must hold. Those that the membership store lacks drop out. */
export const RequiredMembershipsModel = types
  .model("RequiredMemberships", {
    combinationType: CombinationTypeModel,
    membershipTypes: types.array(types.safeReference(MembershipTypeModel, { acceptsUndefined: false })),
    /** With those that have dropped out. */
    listedCount: types.number,
  })
  .extend(withRootStore)
  .views((self) => ({
    /** Memberships that the app doesn't know are for the server to check. */
    get accountIsEligible(): boolean {
      const { activeMembershipKeys } = self.rootStore.membershipStore
      const isActive = ({ key }: { key: string }) => activeMembershipKeys.includes(key)
      if (self.combinationType === "all") return self.membershipTypes.every(isActive)
      return self.membershipTypes.some(isActive) || self.membershipTypes.length < self.listedCount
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
