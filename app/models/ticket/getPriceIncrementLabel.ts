import type { Currency } from "../value/CurrencyModel"
import { getPriceLabel } from "../value/getPriceLabel"

/** What an answer adds to the price of its ticket. */
export const getPriceIncrementLabel = (priceIncrement: number, currency: Currency | null) =>
  `+ ${getPriceLabel(priceIncrement, currency)}`
