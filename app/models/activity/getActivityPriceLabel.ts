/*
 * Sums up ticket prices in one label, led by the cheapest when there are several.
 */
import { translate } from "@/i18n/I18nIndex"

import type { Currency } from "../value/CurrencyModel"
import { getPriceLabel } from "../value/getPriceLabel"

/** What an activity costs the user. Empty when it sells nothing. */
export const getActivityPriceLabel = (
  ticketTypes: readonly { netPrice: number }[] | null,
  currency: Currency | null | undefined,
) => {
  if (!ticketTypes?.length) return ""
  const prices = ticketTypes.map(({ netPrice }) => netPrice)
  // The dearest ticket decides: prices of 0 and 100 aren't free but get the minimum label with 0.
  if (Math.max(...prices) === 0) return translate("ticket.free:label")

  const priceLabel = getPriceLabel(Math.min(...prices), currency)
  return prices.length > 1 ? translate("ticket.minimum-price:label", { priceLabel }) : priceLabel
}
