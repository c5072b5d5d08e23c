import { typecheck, types } from "mobx-state-tree"

import { logger } from "@/utils/logger/LoggerIndex"

import { type MembershipType, MembershipTypeModel, type MembershipTypeSnapshot } from "./MembershipTypeModel"

/** Every membership type that the app has come across. All lists are views of it. */
export const MembershipStoreModel = types
  .model("MembershipStore", { membershipTypes: types.map(MembershipTypeModel) })
  .views((self) => ({
    /** In the order in which they came. */
    get membershipTypeList(): MembershipType[] {
      return [...self.membershipTypes.values()]
    },
    membershipTypeByKey(key: string): MembershipType | undefined {
      return self.membershipTypes.get(key)
    },
  }))
  .views((self) => ({
    get activeMemberships(): MembershipType[] {
      return self.membershipTypeList.filter(({ isActive }) => isActive)
    },
    /** In the store's order, not in that of the keys. */
    membershipTypesByKeys(keys: readonly string[]): MembershipType[] {
      return self.membershipTypeList.filter(({ key }) => keys.includes(key))
    },
  }))
  .views((self) => ({
    get activeMembershipKeys(): string[] {
      return self.activeMemberships.map(({ key }) => key)
    },
  }))
  .actions((self) => ({
    addMembershipType(snapshot: MembershipTypeSnapshot): void {
      try {
        typecheck(MembershipTypeModel, snapshot)
        const membershipType = self.membershipTypes.get(snapshot.key)
        if (membershipType) membershipType.setSelf(snapshot)
        else self.membershipTypes.put(snapshot)
      } catch (error) {
        logger.error(error)
      }
    },
  }))
  .actions((self) => ({
    addMembershipTypes(snapshots: MembershipTypeSnapshot[]): void {
      snapshots.forEach(self.addMembershipType)
    },
  }))
