/*
 * Plays the person at the phone: turns their actions into calls on the checkout and notes in the
 * buyer's record what they order and get to read. `look` is the counterpart to the actions. It
 * takes in news and the state of the checkout, then checks the app's promises against the shop.
 * `ordered` links the two sides: `reserve` sets it, and it is cleared once the outcome has been
 * seen or needs no more waiting.
 */
import { AppState } from "react-native"

import type { Buyer } from "./createBuyer"
import type { Phone } from "../../helpers/play/createPhone"
import { describeItems, type Items } from "./Items"
import { type Checkout, createCheckout, type PaymentOutcome } from "./createCheckout"
import type { Host, Shop } from "./openShop"
import { checkCancellations, checkPurchases, checkThanks } from "./promises"
import { readNews } from "./readNews"

/** Whoever holds the phone. They press what the screens offer, and know what the app has shown them. */
export const createStudent = (phone: Phone, shop: Shop, tell: (line: string) => void) => {
  // The app state is global, so an earlier student may have left it in the background.
  AppState.currentState = "active"
  let checkoutCount = 0
  /** What was ordered in the checkout, until its buyer has seen how that ended. */
  let ordered: Items | undefined

  const act = (text: string) => tell(`${student.buyer?.name} ${text}`)

  const hearNews = (buyer: Buyer) => {
    const news = readNews(phone.rootStore)
    const host = shop.hosts.find(({ key }) => key === news?.hostKey)
    if (!news || !host) return
    const { items, isThanked, outcome } = news
    act(`is told of ${describeItems(items)} of ${host.name}: ${outcome}`)
    // An unclear outcome takes back what the buyer was thanked for. Without thanks there is
    // nothing to take back, but the warning still counts and the waiting ends.
    if (outcome === "unclear") buyer.hearWarning(host, isThanked ? items : {})
    else buyer.hear(host, outcome === "bought" ? items : {})
    news.hear()
    // At the purchase, the checkout has yet to show how the order ended, so `lookAtCheckout`
    // clears it there.
    if (!student.isAtPurchase) ordered = undefined
  }
  const lookAtCheckout = (buyer: Buyer, { cart, host, getErrorMessage, getOrder }: Checkout) => {
    // `delete` is true just once for each wait, so repeated looks tell of the failure a single
    // time.
    if (cart.paymentStatus === "error" && buyer.awaited.delete(host)) act("sees that the payment has failed")
    // Keeps a completed checkout from being counted again with the next look.
    if (!ordered) return
    if (cart.checkoutCompleted) {
      const thanks = getOrder()
      act(`is thanked for ${describeItems(thanks)}`)
      checkThanks(buyer, ordered, thanks)
      buyer.hear(host, thanks)
      ordered = undefined
    } else if (cart.purchaseStatus === "error") {
      act(`reads "${getErrorMessage().replaceAll("\n", " ")}"`)
      // Adds nothing to what they know to be theirs, but ends the waiting for this host.
      buyer.hear(host, {})
      ordered = undefined
    }
  }
  /** The app has said that it will tell how the payment went. */
  const awaitWord = () => {
    const { buyer, checkout } = student
    // While the cart may still be paid, `ordered` stays, as its outcome is open.
    if (checkout?.cart.mayBePaid) buyer?.awaited.add(checkout.host)
    else ordered = undefined
  }

  const entrustOrder = () => {
    const { buyer, checkout } = student
    const order = checkout?.cart.purchaseStatus === "pending" ? checkout.cart.order : undefined
    // Just a free order that is still pending and already has its cart key goes through without
    // its buyer. `entrusted` knows it by that key.
    if (!buyer || !order?.isFree || order.cartKey === undefined) return
    buyer.entrusted.add(order.cartKey)
    buyer.awaited.add(checkout!.host)
  }

  const student = {
    buyer: undefined as Buyer | undefined,
    checkout: undefined as Checkout | undefined,
    isAtPurchase: false,
    /** In another app, such as the bank's. */
    isAway: false,

    look() {
      const { buyer, checkout, isAtPurchase, isAway } = student
      if (!buyer) return
      if (!isAway) hearNews(buyer)
      // The sheet is prepared even while they are in another app, but they see nothing of the
      // checkout until they are back.
      if (checkout && isAtPurchase) {
        checkout.preparePayment()
        if (!isAway) lookAtCheckout(buyer, checkout)
      }
      checkPurchases(buyer, shop)
      checkCancellations(buyer, shop)
    },
    async signIn(buyer: Buyer) {
      student.buyer = buyer
      act("signs in")
      await phone.signIn(buyer.email)
    },
    async signOut() {
      // Comes first, because leaving the purchase still needs the buyer, to note what they are
      // waiting for.
      student.goHome()
      act("signs out")
      await phone.signOut()
      student.buyer = undefined
    },
    turnAway() {
      act("turns to another app")
      student.isAway = true
      AppState.currentState = "background"
    },
    turnBack() {
      if (!student.isAway) return
      act("comes back")
      student.isAway = false
      AppState.currentState = "active"
      if (student.isAtPurchase) student.checkout?.cart.order?.see()
      student.look()
    },
    restart() {
      act("closes the app and opens it again")
      student.isAway = false
      AppState.currentState = "active"
      // Both calls read the checkout, so they come before it is dropped. Nothing is cancelled
      // here, unlike in `leavePurchase`: an app that is closed just stops.
      entrustOrder()
      awaitWord()
      student.isAtPurchase = false
      student.checkout = undefined
      phone.restart()
    },
    async visitCheckout(host: Host) {
      // The count gives each visit a route key of its own, such as "checkout 2", even for the same
      // host.
      student.checkout = await createCheckout(phone, host, `checkout ${++checkoutCount}`)
    },
    enterPurchase(items: Items) {
      student.checkout?.choose(items)
      student.checkout?.enterPurchase()
      student.isAtPurchase = true
    },
    reserve() {
      const { buyer, checkout } = student
      if (!buyer || !checkout) return
      ordered = checkout.getOrder()
      act(`orders ${describeItems(ordered)} of ${checkout.host.name}`)
      // Noted before it is sent, with what they know of by then: told of one ticket and ordering
      // another, they want two.
      buyer.order(checkout.host, ordered)
      checkout.reserve()
    },
    pay(outcome: PaymentOutcome) {
      const hasCard = student.checkout?.cart.paymentState.paymentMethod !== undefined
      act(!hasCard ? "adds a card" : outcome === "succeed" ? "pays" : "pays with a card that is refused")
      // Taken now, so that a late charge is noted for whoever paid, even after signing out.
      const { buyer } = student
      void student.checkout?.pay(outcome, (clientSecret) => buyer?.charged.add(clientSecret))
    },
    leavePurchase() {
      if (!student.isAtPurchase) return
      if (student.checkout?.cart.isAtStake) act("leaves the purchase")
      // Reads the cart before `leavePurchase` below cancels the purchase in it.
      awaitWord()
      student.checkout?.leavePurchase()
      student.isAtPurchase = false
    },
    goHome() {
      student.leavePurchase()
      student.checkout = undefined
    },
  }
  return student
}

export type Student = ReturnType<typeof createStudent>
