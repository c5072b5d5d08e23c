import { type Instance, types } from "mobx-state-tree"

import { CurrencyModel } from "../value/CurrencyModel"
import { MembershipDiscountTypeModel } from "./MembershipDiscountTypeModel"
import { withPeriodPrice } from "./withPeriodPrice"

/** A period that the student asked for in an application. */
export const RequestedMembershipPeriodModel = types
  .model("RequestedMembershipPeriod", {
    key: types.identifier,
    alreadyOwned: types.literal(false),
    departmentCurrency: types.maybeNull(CurrencyModel),
    discount: types.number,
    discountKey: types.maybeNull(types.string),
    discountType: types.maybeNull(MembershipDiscountTypeModel),
    isLifetime: types.boolean,
    listPrice: types.number,
    name: types.string,
    /** What this applicant pays. */
    price: types.number,
    status: types.literal("selling"),
    validFrom: types.maybeNull(types.Date),
    /** None for life, or where the server's can't be read. */
    validTo: types.maybeNull(types.Date),
  })
  .extend(withPeriodPrice)

export interface RequestedMembershipPeriod extends Instance<typeof RequestedMembershipPeriodModel> {}
