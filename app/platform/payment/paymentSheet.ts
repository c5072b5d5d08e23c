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
import { logger } from "@/utils/logger/LoggerIndex"
import { Time } from "@/utils/Time"

import type { PaymentOption, PaymentSheet } from "./contract"
import { getCancellation } from "./getCancellation"
import { getMissingAnswer } from "./getMissingAnswer"
import { libraryCalls } from "./libraryCalls"

const COUNTRY = "SE"
const ANSWER_LIMIT = 30 * Time.SECOND
/** By then, the time to pay is over as well. */
const CONFIRMATION_LIMIT = 5 * Time.MINUTE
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

/** The payment that the library holds, by its secret. */
let prepared: string | undefined
/** What was given up may change what the library holds when it ends after all. */
const forgetPrepared = () => {
  prepared = undefined
}

/** Asked only once the provider has answered: without a connection, the question ends the app on Android. */
const findStatus = async (clientSecret: string) => {
  const answer = await libraryCalls.answerOf(retrievePaymentIntent(clientSecret), ANSWER_LIMIT)
  return answer?.paymentIntent?.status
}

const isPaid = (status?: PaymentIntent.Status) => status !== undefined && PAID.includes(status)

export const paymentSheet: PaymentSheet = {
  isPreparedFor: ({ clientSecret }) => prepared === clientSecret,

  prepare: ({ customerId, customerEphemeralKey, clientSecret }) =>
    libraryCalls.inTurn(async () => {
      prepared = undefined
      const preparation = initPaymentSheet({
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
      const answer = await libraryCalls.answerOf(preparation, ANSWER_LIMIT, forgetPrepared)
      if (!answer) return { error: getMissingAnswer() }
      if (!answer.error) prepared = clientSecret
      return { error: answer.error, option: toOption(answer.paymentOption) }
    }),

  choose: async () => {
    const { error, paymentOption } = await presentPaymentSheet()
    // Reported only when nothing is chosen, also not from before.
    if (error?.code === PaymentSheetError.Canceled) return {}
    return { error, option: toOption(paymentOption) }
  },

  confirm: ({ clientSecret }, onLateCharge) =>
    libraryCalls.inTurn(async () => {
      const isInDoubt = libraryCalls.areInDoubt()
      const subscription = followReturn()
      const answer = await libraryCalls
        .answerOf(confirmPaymentSheetPayment(), CONFIRMATION_LIMIT, (late) => {
          forgetPrepared()
          if (!late || late.error) return
          retrievePaymentIntent(clientSecret)
            .then(({ paymentIntent }) => isPaid(paymentIntent?.status) && onLateCharge())
            .catch(logger.error)
        })
        .finally(() => subscription.remove())
      if (!answer) return { error: getMissingAnswer() }

      const { error } = answer
      if (!error && !isInDoubt) return {}
      const mayBePaid = !error || error.stripeErrorCode === "payment_intent_unexpected_state"
      const status = mayBePaid ? await findStatus(clientSecret) : undefined
      if (isPaid(status)) return {}
      if (!error) return { error: getMissingAnswer() }

      const isCancellation = error.code === PaymentSheetError.Canceled
      // Any other failure, such as a lost connection, may have followed a charge.
      const isUnpaid =
        isCancellation || error.type === "card_error" || status === PaymentIntent.Status.Canceled
      const told = isCancellation ? getCancellation() : error
      return { error: isUnpaid && !isInDoubt ? told : { ...told, isUnknown: true } }
    }),

  forgetBuyer: async () => {
    await resetPaymentSheetCustomer()
  },
}
