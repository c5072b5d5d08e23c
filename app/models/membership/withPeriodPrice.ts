import type { Currency } from "../value/CurrencyModel"
import { getPriceLabel } from "../value/getPriceLabel"
import { getPeriodLabel } from "./getPeriodLabel"

type Period = {
  isLifetime: boolean
  departmentCurrency: Currency | null
  listPrice: number
  /** Only of a period that was asked for: what this applicant pays. */
  price?: number
  validFrom: Date | null
  validTo: Date | null
}

/** What a period on sale and one that was asked for have in common. */
export const withPeriodPrice = (self: Period) => {
  const getNetPrice = () => self.price ?? self.listPrice

  return {
    views: {
      get periodLabel(): string {
        return getPeriodLabel(self)
      },
      /** Periods carry no member discount of their own. */
      get appliedMembershipDiscount(): undefined {
        return undefined
      },
      /** What the cart charges. */
      get netPrice(): number {
        return getNetPrice()
      },
      get priceLabels() {
        return {
          listPriceLabel: getPriceLabel(self.listPrice, self.departmentCurrency),
          netPriceLabel: getPriceLabel(getNetPrice(), self.departmentCurrency),
        }
      },
    },
  }
}
