/*
 * Works out the price after a discount and the discount's label; discountType decides in both how
 * the number is read.
 */
import { types } from "mobx-state-tree"

import { CurrencyModel } from "../value/CurrencyModel"
import { getPriceLabel } from "../value/getPriceLabel"
import { DiscountTypeModel } from "./DiscountTypeModel"

export const DiscountModel = types
  .model("Discount", {
    key: types.identifier,
    currency: CurrencyModel,
    /** An amount of the currency, or a percentage. */
    discount: types.number,
    discountType: DiscountTypeModel,
  })
  .views((self) => ({
    // A percentage result is rounded to a whole unit: 12.5% off 100 gives 87.5, then 88. A fixed
    // amount is subtracted as it is, with no lower limit.
    getDiscountedPrice(price: number): number {
      return self.discountType === "fixed"
        ? price - self.discount
        : Math.round((price * (100 - self.discount)) / 100)
    },
    get label(): string {
      return self.discountType === "fixed"
        ? `-${getPriceLabel(self.discount, self.currency)}`
        : `-${self.discount}%`
    },
    // Spread into the loggerMeta of the membership discount, which is composed from this model.
    get _loggerMeta() {
      return { key: self.key, discount: self.discount, discount_type: self.discountType }
    },
  }))
