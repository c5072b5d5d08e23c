import type { Currency } from "../value/CurrencyModel"
import { getPriceLabel } from "../value/getPriceLabel"
import { getPeriodLabel } from "./getPeriodLabel"

type Period = {
  departmentCurrency: Currency | null
  listPrice: number
  validFrom: Date | null
  validTo: Date | null
}

/** What a period on sale and one that was asked for have in common. */
export const withPeriodPrice = (self: Period) => ({
  views: {
    get isLifetime(): boolean {
      return self.validTo === null
    },
    get periodLabel(): string {
      return getPeriodLabel(self.validFrom, self.validTo)
    },
    /** Periods carry no member discount of their own. */
    get appliedMembershipDiscount(): undefined {
      return undefined
    },
    get netPrice(): number {
      return self.listPrice
    },
    get priceLabels() {
      const label = getPriceLabel(self.listPrice, self.departmentCurrency)
      return { listPriceLabel: label, netPriceLabel: label }
    },
  },
})
