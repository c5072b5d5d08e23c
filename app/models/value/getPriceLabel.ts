import { translate } from "@/i18n/I18nIndex"

import type { Currency } from "./CurrencyModel"

const hasCents = (currency: Currency) => currency === "EUR" || currency === "GBP" || currency === "USD"

/** A price as people read it. The lowest denomination is for small amounts: "50¢" instead of "$0.50". */
export const getPriceLabel = (
  amount: number,
  currency: Currency | null | undefined,
  denomination?: "lowest-denomination",
): string => {
  if (!currency) return translate("ticket.free:label")
  if (denomination && hasCents(currency)) {
    return translate(`price-label.${currency}.lowest-denomination`, { amount })
  }
  return translate(`price-label.${currency}.main-unit`, {
    amount: amount % 100 === 0 ? amount / 100 : (amount / 100).toFixed(2),
  })
}
