/*
 * Loads a host into its store, opens a cart for it and offers what a buyer can do with that cart.
 * The usual path is `choose`, `enterPurchase`, `reserve`, `preparePayment` and `pay`. The cart
 * holds the state of the purchase, while the cancel token and the payment sheet are kept here and
 * replaced on entering the purchase. Answers of the payment provider may come late, so they are
 * checked against the cart's current payment before the cart is changed.
 */
import { CancelToken } from "apisauce"
import { isAlive } from "mobx-state-tree"

import type { PaymentError } from "@/platform/payment/contract"
import { getMissingAnswer } from "@/platform/payment/getMissingAnswer"
import { Time } from "@/utils/Time"
import { withTimeLimit } from "@/utils/withTimeLimit"

import { isActivityWithTickets } from "../../activity/ActivityModel"
import { isFullMembershipType } from "../../membership/membershipTypeGuards"
import { pass } from "../../helpers/play/clock"
import type { PaymentIntentParams } from "../PaymentIntentParamsModel"
import type { Phone } from "../../helpers/play/createPhone"
import { type Items, toItems } from "./Items"
import type { Host } from "./openShop"

/**
 * A troubled answer may take up to 40 seconds in `createNetwork`, so this limit can run out while
 * the provider has done its work.
 */
const PAYMENT_LIMIT = 20 * Time.SECOND
const CARD = { image: "", label: "4242" }

export type PaymentOutcome = "succeed" | "fail"

const openCart = async ({ rootStore }: Phone, { type, key }: Host, routeKey: string) => {
  const { activityStore, cartStore, membershipStore } = rootStore
  if (type === "ticket") {
    // Not awaited, because a request on an offline network may never settle. What the store holds
    // after the second decides whether there is a cart.
    void activityStore.getActivityByKey(key)
    await pass(Time.SECOND)
    const activity = activityStore.activityByKey(key)
    if (isActivityWithTickets(activity)) cartStore.setTicketCart(routeKey, activity)
  } else {
    void membershipStore.getMembershipType(key)
    await pass(Time.SECOND)
    const membershipType = membershipStore.membershipTypeByKey(key)
    if (isFullMembershipType(membershipType)) cartStore.setMembershipCart(routeKey, membershipType)
  }
  return cartStore.cartByKey(routeKey)
}

/** A checkout without its screens: what they show, and their buttons as they are enabled. */
export const createCheckout = async (phone: Phone, host: Host, routeKey: string) => {
  const cart = await openCart(phone, host, routeKey)
  // Happens when the host hasn't been loaded in time or isn't of the kind that the guards in
  // `openCart` accept.
  if (!cart) return undefined

  let cancelTokenSource = CancelToken.source()

  // `undefined` means success. A broken connection, a passed limit and a body that can't be parsed
  // all end as a missing answer, which leaves open whether the provider has carried out the
  // request.
  const askProvider = async (path: string, payload: object): Promise<PaymentError | undefined> => {
    const request = phone.send({ method: "POST", url: `/payment-provider/${path}`, payload })
    try {
      const { status, body } = await withTimeLimit(request, PAYMENT_LIMIT)
      return status === 200 ? undefined : (JSON.parse(body).error as PaymentError)
    } catch {
      return getMissingAnswer()
    }
  }

  // Compares the object itself, so another purchase in the same cart doesn't match. `isAlive`
  // comes first, as a cart that has left the tree shouldn't be read.
  const isCurrent = (params: PaymentIntentParams) => isAlive(cart) && cart.paymentIntentParams === params

  /** Each screen prepares the payment sheet anew, once it awaits the payment. */
  let sheet: { params?: PaymentIntentParams; isReady: boolean } = { isReady: false }
  const prepareSheet = async (params: PaymentIntentParams) => {
    // Kept in a variable of its own, so that a late answer marks the sheet it belongs to and not
    // one that has replaced it since.
    const prepared = { params, isReady: false }
    sheet = prepared
    cart.setPaymentPreparing()
    const error = await askProvider("sheet", {
      customerId: params.stripeCustomerId,
      customerEphemeralKey: params.stripeCustomerEphemeralKey,
      clientSecret: params.paymentIntentClientSecret,
    })
    if (!isCurrent(params)) return
    prepared.isReady = !error
    if (error) cart.setPaymentError(error)
    // A failed preparation hands over no card. Where the cart has no payment method, `pay`
    // prepares the sheet again instead of paying.
    cart.setAwaitingPayment(error ? undefined : CARD)
  }
  const isPayable = () => cart.purchaseStatus === "done" && !cart.checkoutCompleted

  return {
    host,
    cart,
    getOrder: () => toItems(cart.cartSummary),
    getErrorMessage: () =>
      ("purchaseErrorMessage" in cart && cart.purchaseErrorMessage) || "Something went wrong.",
    /** What can still be had, with how many of it. */
    getChoice: () =>
      cart.entryCategories
        .filter((category) => !("period" in category && category.period?.alreadyOwned))
        .map(({ name, maxEntryCount }) => ({ name, maxCount: maxEntryCount ?? 1 })),
    choose(items: Items) {
      // Categories that aren't named go back to zero, so nothing remains of an earlier choice.
      cart.entryCategories.forEach((category) => category.setQuantity(items[category.name] ?? 0))
    },
    enterPurchase() {
      // A cancelled token stays cancelled, so each purchase needs a new one.
      cancelTokenSource = CancelToken.source()
      sheet = { isReady: false }
      cart.openPurchase()
    },
    leavePurchase() {
      cancelTokenSource.cancel()
      cart.cancelCurrentPurchase()
    },
    canReserve: () =>
      (cart.purchaseStatus === "idle" || cart.purchaseStatus === "error") &&
      cart.hasItems &&
      cart.availability.status !== "pending" &&
      !cart.checkoutCompleted &&
      !cart.isOrderedElsewhere,
    reserve: () => void cart.purchase(cancelTokenSource.token),
    /** What the screen does by itself. */
    preparePayment() {
      const { paymentIntentParams, paymentStatus } = cart
      if (!isPayable() || !paymentIntentParams || paymentStatus === "pending") return
      // May be called again and again: `prepareSheet` stores the params before it first waits, so
      // the same payment is prepared once. A failed sheet keeps its params too, and is left to
      // `pay`.
      if (sheet.params !== paymentIntentParams) void prepareSheet(paymentIntentParams)
    },
    canPay: () => isPayable() && cart.paymentStatus !== "pending" && cart.paymentState.paymentSheetReady,
    /** As `usePayment` does it. Without a card, there is only the button that chooses one. */
    async pay(outcome: PaymentOutcome, onCharge: (clientSecret: string) => void) {
      // Read before anything is awaited, since the buyer may have left the purchase by the time
      // the provider answers.
      const { order, paymentIntentParams, paymentState } = cart
      if (!paymentIntentParams) return
      if (!paymentState.paymentMethod) {
        if (!sheet.isReady) await prepareSheet(paymentIntentParams)
        return
      }
      cart.setPaymentPending()
      const { paymentIntentClientSecret: clientSecret } = paymentIntentParams
      const card = { brand: "visa", last4: CARD.label, save: false }
      const error = await askProvider("confirm", { clientSecret, outcome, card })
      // Comes before the check below, so that a charge is noted even if its buyer has left.
      if (!error) onCharge(clientSecret)
      // The cart has moved on, so the outcome goes to the order that was being paid and leaves the
      // cart alone.
      if (!isCurrent(paymentIntentParams)) {
        if (error) order?.endConfirmation(error)
        else order?.charge()
      } else if (error) await cart.settlePayment(error)
      else cart.setPaymentCompleted()
    },
  }
}

export type Checkout = NonNullable<Awaited<ReturnType<typeof createCheckout>>>
