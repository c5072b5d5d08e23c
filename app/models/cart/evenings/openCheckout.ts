/*
 * Opens a cart for a host and lets a buyer order and pay in it without any screens. `openCart`
 * loads the host and sets the cart. The returned object then leads from `choose` and
 * `enterPurchase` through `reserve` to `pay`, with `canReserve` and `canPay` telling which step is
 * open. The cart holds the purchase's state, and the cancel token is renewed each time the
 * purchase is entered.
 */
import { CancelToken } from "apisauce"
import { isAlive } from "mobx-state-tree"

import type { PaymentError } from "@/platform/payment/contract"
import { Time } from "@/utils/Time"
import { withTimeLimit } from "@/utils/withTimeLimit"

import { isActivityWithTickets } from "../../activity/ActivityModel"
import { isFullMembershipType } from "../../membership/membershipTypeGuards"
import { pass } from "./clock"
import type { Phone } from "./createPhone"
import { type Items, toItems } from "./Items"
import type { Host } from "./openShop"

const PAYMENT_LIMIT = 20 * Time.SECOND

export type PaymentOutcome = "succeed" | "fail"

const openCart = async ({ rootStore }: Phone, { type, key }: Host, routeKey: string) => {
  const { activityStore, cartStore, membershipStore } = rootStore
  if (type === "ticket") {
    // Left to run by itself, so that a request without an answer can't hold up the evening. The
    // store is read after a second, whatever has arrived.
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
export const openCheckout = async (phone: Phone, host: Host, routeKey: string) => {
  const cart = await openCart(phone, host, routeKey)
  // There is no cart if the host wasn't loaded within that second or the type guard turned it
  // down.
  if (!cart) return undefined

  let cancelTokenSource = CancelToken.source()

  // Gives `undefined` once the provider has confirmed, and otherwise the error from its answer.
  const confirmPayment = async (clientSecret: string, outcome: PaymentOutcome) => {
    const payload = { clientSecret, outcome, card: { brand: "visa", last4: "4242", save: false } }
    const request = phone.send({ method: "POST", url: "/payment-provider/confirm", payload })
    try {
      const { status, body } = await withTimeLimit(request, PAYMENT_LIMIT)
      return status === 200 ? undefined : (JSON.parse(body).error as PaymentError)
    } catch {
      // Also covers an answer that came too late, so the provider may have taken the payment
      // despite this error.
      return { code: "Failed", message: "The payment provider hasn't answered" }
    }
  }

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
      // Sets every category, with zero for those that aren't named.
      cart.entryCategories.forEach((category) => category.setQuantity(items[category.name] ?? 0))
    },
    enterPurchase() {
      // The token cancelled by `leavePurchase` can't be used again.
      cancelTokenSource = CancelToken.source()
      cart.openPurchase()
    },
    leavePurchase() {
      cancelTokenSource.cancel()
      cart.cancelCurrentPurchase()
    },
    // An order that ended in an error may be sent again, but not while the availability is still
    // being looked up.
    canReserve: () =>
      (cart.purchaseStatus === "idle" || cart.purchaseStatus === "error") &&
      cart.hasItems &&
      cart.availability.status !== "pending" &&
      !cart.checkoutCompleted &&
      !cart.isPaidElsewhere,
    // Nobody waits for the result here, as it shows in the cart's `purchaseStatus`.
    reserve: () => void cart.purchase(cancelTokenSource.token),
    /** The payment sheet is prepared as soon as the checkout awaits the payment. */
    canPay() {
      if (cart.purchaseStatus !== "done" || cart.checkoutCompleted || !cart.paymentIntentParams) return false
      // Asking changes the cart: the first call in this state supplies the card, without a request
      // to the provider.
      if (!cart.paymentState.paymentSheetReady) cart.setAwaitingPayment({ image: "", label: "4242" })
      return cart.paymentStatus !== "pending"
    },
    /** As `usePayment` does it. */
    async pay(outcome: PaymentOutcome) {
      const { paymentIntentParams } = cart
      if (!paymentIntentParams) return
      cart.setPaymentPending()
      const error = await confirmPayment(paymentIntentParams.paymentIntentClientSecret, outcome)
      // While the provider was asked, the cart may have gone or begun another payment. The answer
      // then changes nothing in it.
      if (!isAlive(cart) || cart.paymentIntentParams !== paymentIntentParams) return
      // An error is left to the cart to settle, and `pay` ends after that.
      if (error) await cart.settlePayment(error)
      else cart.setPaymentCompleted()
    },
  }
}

export type Checkout = NonNullable<Awaited<ReturnType<typeof openCheckout>>>
