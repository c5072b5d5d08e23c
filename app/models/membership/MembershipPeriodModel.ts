/*
 * Describes a period on sale with its price, sale window and validity, and is extended by
 * withPeriodPrice. The status is stored, not derived from saleStart and saleEnd, so it changes
 * only when it is set.
 */
import { type Instance, types } from "mobx-state-tree"

import { CurrencyModel } from "../value/CurrencyModel"
import { MembershipPeriodStatusModel } from "./MembershipPeriodStatusModel"
import { withPeriodPrice } from "./withPeriodPrice"

/** A period that a membership type sells. */
export const MembershipPeriodModel = types
  .model("MembershipPeriod", {
    key: types.identifier,
    alreadyOwned: types.boolean,
    departmentCurrency: types.maybeNull(CurrencyModel),
    isLifetime: types.boolean,
    listPrice: types.number,
    name: types.string,
    saleStart: types.Date,
    saleEnd: types.Date,
    status: MembershipPeriodStatusModel,
    validFrom: types.maybeNull(types.Date),
    /** None for life, or where the server's can't be read. */
    validTo: types.maybeNull(types.Date),
  })
  .extend(withPeriodPrice)
  .actions((self) => ({
    // Doesn't look at the sale dates; the caller has to know that the sale has begun.
    setSelling() {
      self.status = "selling"
    },
  }))

export interface MembershipPeriod extends Instance<typeof MembershipPeriodModel> {}
