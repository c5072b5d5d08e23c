import { translate } from "@/i18n/I18nIndex"

import type { PaymentError } from "./contract"

/** Reports that the buyer has broken off a payment: the provider's library has no words for it but English ones. */
export const getCancellation = (): PaymentError => ({
  isCancellation: true,
  code: "Canceled",
  message: "The buyer has cancelled the payment",
  localizedMessage: translate("checkout.payment-cancelled:callout-text"),
})
