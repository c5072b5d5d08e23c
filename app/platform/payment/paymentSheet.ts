import {
  confirmPaymentSheetPayment,
  handleURLCallback,
  initPaymentSheet,
  PaymentIntent,
  PaymentSheetError,
  presentPaymentSheet,
  resetPaymentSheetCustomer,
  retrievePaymentIntent,
} from "@stripe/stripe-react-native"
import { Linking } from "react-native"

import { MERCHANT_IDENTIFIER } from "@/config/serviceKeys"

import type { PaymentOption, PaymentSheet } from "./contract"
import { getCancellation } from "./getCancellation"

const COUNTRY = "SE"
const PAID = [
  PaymentIntent.Status.Succeeded,
  PaymentIntent.Status.Processing,
  PaymentIntent.Status.RequiresCapture,
]

/** Android breaks the picture's text into lines, and has none for some wallets. */
const toOption = (option?: { label: string; image?: string | null }): PaymentOption | undefined =>
  option && { label: option.label, image: option.image?.replace(/\s/g, "") ?? "" }

/** Closes the page on which the buyer's bank asked for consent. Only iOS needs to be told that the buyer is back. */
const followReturn = () => Linking.addEventListener("url", ({ url }) => void handleURLCallback(url))

/** The library holds one payment at a time: preparing the next one would break off a confirmation. */
let latest: Promise<unknown> = Promise.resolve()
const inTurn = <Result>(run: () => Promise<Result>): Promise<Result> => {
  const turn = latest.then(run)
  latest = turn.catch(() => {})
  return turn
}

/** Asked only once the provider has answered: without a connection, the question ends the app on Android. */
const isPaid = async (clientSecret: string) => {
  const { paymentIntent } = await retrievePaymentIntent(clientSecret)
  return paymentIntent !== undefined && PAID.includes(paymentIntent.status)
}

export const paymentSheet: PaymentSheet = {
  prepare: ({ customerId, customerEphemeralKey, clientSecret }) =>
    inTurn(async () => {
      const { error, paymentOption } = await initPaymentSheet({
        customerId,
        customerEphemeralKeySecret: customerEphemeralKey,
        paymentIntentClientSecret: clientSecret,
        // Without the identifier, iOS would refuse the whole sheet.
        applePay: MERCHANT_IDENTIFIER ? { merchantCountryCode: COUNTRY } : undefined,
        googlePay: { merchantCountryCode: COUNTRY, testEnv: false },
        customFlow: true,
        merchantDisplayName: "Kivo",
        returnURL: `${__ENV__.BUNDLE_ID}://payment`,
      })
      return { error, option: toOption(paymentOption) }
    }),

  choose: async () => {
    await latest
    const { error, paymentOption } = await presentPaymentSheet()
    // Reported only when nothing is chosen, also not from before.
    if (error?.code === PaymentSheetError.Canceled) return {}
    return { error, option: toOption(paymentOption) }
  },

  confirm: ({ clientSecret }) =>
    inTurn(async () => {
      const subscription = followReturn()
      const { error } = await confirmPaymentSheetPayment().finally(() => subscription.remove())
      if (error?.code === PaymentSheetError.Canceled) return { error: getCancellation() }
      const mayBePaid = error?.stripeErrorCode === "payment_intent_unexpected_state"
      return mayBePaid && (await isPaid(clientSecret)) ? {} : { error }
    }),

  forgetBuyer: async () => {
    await resetPaymentSheetCustomer()
  },
}
