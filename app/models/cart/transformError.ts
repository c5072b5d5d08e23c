/*
 * Turns the code of a failed purchase into a translated text, with a general text for any code
 * that it doesn't know.
 */
import { translate, type TxKeyPath, type TxOptions } from "@/i18n/I18nIndex"

const texts: Record<string, TxKeyPath> = {
  "100": "error.purchase-ticket.ticket-type.not-enough-available-tickets",
  "101": "error.purchase-ticket.ticket-type.user-ticket-count-exceeded",
  "102": "error.purchase-ticket.ticket-type.sales-period-has-not-begun",
  "103": "error.purchase-ticket.ticket-type.sales-period-has-ended",
  "unanswered-order": "error.purchase-ticket.unanswered-order",
  "payment-timeout": "error.purchase-ticket.payment-timeout",
}

/** Says why a purchase failed. */
export const transformError = (code: string, options: TxOptions): string => {
  // A plain index would also find inherited names: the code "constructor" would yield a function
  // instead of the general error.
  const tx = Object.hasOwn(texts, code) ? texts[code] : undefined
  return tx ? translate(tx, options) : translate("error.generic")
}
