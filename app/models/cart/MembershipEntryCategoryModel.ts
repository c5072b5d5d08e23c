import { type Instance, resolveIdentifier, types } from "mobx-state-tree"

import { type MembershipPeriod, MembershipPeriodModel } from "../membership/MembershipPeriodModel"
import {
  type RequestedMembershipPeriod,
  RequestedMembershipPeriodModel,
} from "../membership/RequestedMembershipPeriodModel"
import { cartEntryCategoryFactory } from "./cartEntryCategoryFactory"

/** One unit of a membership period in a cart. */
const MembershipEntryModel = types.model("MembershipEntry", { priceIncrement: 0 })

/** A period that was asked for in an application, or one on sale. */
const membershipPeriodReference = types.reference(MembershipPeriodModel, {
  get: (key, category) =>
    (resolveIdentifier(RequestedMembershipPeriodModel, category, key) ??
      resolveIdentifier(MembershipPeriodModel, category, key)) as MembershipPeriod,
  set: ({ key }) => key,
})

/** A membership period in a cart. */
export const MembershipEntryCategoryModel = cartEntryCategoryFactory(
  "MembershipEntryCategory",
  MembershipEntryModel,
)
  .props({ membershipPeriod: types.maybe(membershipPeriodReference) })
  .views((self) => ({
    /** Missing once the membership type no longer has it. */
    get period(): MembershipPeriod | RequestedMembershipPeriod | undefined {
      return self.membershipPeriod
    },
    get requestedMembershipPeriodDto() {
      return { membershipPeriodKey: self.key, discount: null }
    },
  }))
  .actions((self) => ({
    toggleInCart() {
      self.setQuantity(self.hasBeenAdded ? 0 : 1)
    },
  }))

export interface MembershipEntryCategory extends Instance<typeof MembershipEntryCategoryModel> {}
