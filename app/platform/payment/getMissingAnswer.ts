import { translate } from "@/i18n/I18nIndex"

import type { PaymentError } from "./contract"

/** Reports that the provider has said nothing. After a payment, only the server knows what became of it. */
export const getMissingAnswer = (): PaymentError => ({
  isUnknown: true,
  code: "Failed",
  message: "The payment provider hasn't answered",
  localizedMessage: translate("checkout.payment-unanswered:callout-text"),
})
