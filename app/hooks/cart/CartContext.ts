import { createContext } from "react"

import type { TxKeyPath } from "@/i18n/I18nIndex"
import type { Cart } from "@/models/ModelsIndex"

/** The texts of a checkout's last screen. */
export const defaultCheckoutScreenTx = {
  confirmPurchaseCta: "checkout.confirm-purchase",
  failedToReserve: "checkout.failed-to-reserve-tickets:error-message",
  goBackDialogMessage: null,
  header: "checkout.header-text",
  instructions: "checkout.instructions",
  paymentInstructions: "checkout.pending-payment:info-text",
  paymentInstructionsWithPaymentDetails: "checkout.pending-payment-with-payment-details:info-text",
  primarySuccessCta: "button.finish",
  secondarySuccessCta: null,
} satisfies Record<string, TxKeyPath | null>

type TextName = keyof typeof defaultCheckoutScreenTx
type OptionalTextName = "goBackDialogMessage" | "secondarySuccessCta"

export type CheckoutScreenTx = Record<Exclude<TextName, OptionalTextName>, TxKeyPath> &
  Record<OptionalTextName, TxKeyPath | null>

export type CartContextValue = {
  cart: Cart
  /** Those that differ from the usual ones. */
  checkoutScreenTx?: Partial<CheckoutScreenTx>
  /** Finishing closes the checkout, instead of showing the membership. */
  shouldGoBackOnSuccess?: boolean
  /** Replaces what the button after a completed checkout does. */
  onPrimarySuccessCtaPress?: () => void
}

/** Each checkout hands its cart to its screens. */
export const CartContext = createContext<CartContextValue>({ cart: {} as Cart })
