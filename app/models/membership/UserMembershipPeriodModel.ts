import { type Instance, types } from "mobx-state-tree"

import { getPeriodLabel } from "./getPeriodLabel"
import { MemberStatusModel } from "./MemberStatusModel"

/** A period that the student holds or held. */
export const UserMembershipPeriodModel = types
  .model("UserMembershipPeriod", {
    key: types.identifier,
    /** The period that it was bought as. */
    membershipPeriodKey: types.maybeNull(types.string),
    validFrom: types.Date,
    validTo: types.maybeNull(types.Date),
    memberStatus: MemberStatusModel,
  })
  .views((self) => ({
    get periodLabel(): string {
      const { validFrom, validTo } = self
      return getPeriodLabel({ isLifetime: validTo === null, validFrom, validTo })
    },
  }))

export interface UserMembershipPeriod extends Instance<typeof UserMembershipPeriodModel> {}
