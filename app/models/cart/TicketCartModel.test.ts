/** @jest-environment node */
import { CancelToken } from "apisauce"
import { applySnapshot, getSnapshot } from "mobx-state-tree"

import type { TicketPurchaseDto } from "@/services/api/cart/initPurchase"

import { setUpBackendStores } from "../helpers/setUpBackendStores"
import type { RootStore } from "../root-store/RootStore"
import type { RequestedInfoForm } from "./RequestedInfoForm"
import { isTicketCart } from "./TicketCartModel"

// Jest lifts this call above the imports, so the stores load with the fixture as their identity
// provider. For the same reason the factory calls `requireActual` itself and can't use an imported
// name.
jest.mock("@/platform/identity/identityProvider", () =>
  jest.requireActual("@/platform/identity/identityProvider.fixture"),
)

const backend = setUpBackendStores()
/**
 * Only the token is kept, not the function that cancels it, so no purchase here is ever aborted
 * through it.
 */
const { token } = CancelToken.source()

/**
 * The activity has to be loaded first, as the cart is made from the copy in the store.
 * `isTicketCart` narrows the type and stops a test early if the cart is of another kind.
 * `category` looks its entry up on each call, so a test reads the present state and not an older
 * one.
 */
const openCheckout = async (rootStore: RootStore, activityKey: string) => {
  const { activityStore, cartStore } = rootStore
  await activityStore.getActivityByKey(activityKey)
  cartStore.setTicketCart("checkout", activityStore.activityByKey(activityKey)!)
  const cart = cartStore.cartByKey("checkout")
  if (!isTicketCart(cart)) throw new Error("No ticket cart")
  const category = (key: string) => cart.entryCategoryMap.get(key)!
  return { cart, category }
}

/**
 * The body of the latest order that reached the backend, or undefined if there was none.
 */
const lastOrder = async () => (await backend.control.requests("/student-app/v3/purchase/init")).at(-1)?.body

test("a code that beats the memberships' prices is sent with each ticket", async () => {
  const rootStore = await backend.signIn("ada@kivo.test")
  const { cart, category } = await openCheckout(rootStore, "spex-premiere")
  category("spex-stalls").setQuantity(2)
  category("spex-balcony").setQuantity(1)
  expect(cart.calculatedSum).toBe(2 * 15300 + 14000)

  const path = "/student-app/v3/activities/activity/spex-premiere/discounts-by-code"
  // Meant for the first check alone: the same code works two checks later. A 404 without a usable
  // body must read as a general failure, and not as an invalid code, which the next check shows.
  await backend.control.replyWith({ method: "GET", path, status: 404, body: {} })
  await cart.checkDiscountCode({ discountCode: "omstart" })
  expect(cart.discountCodeStore?.checkDiscountCodeErrorTx).toBe("error.generic")
  await cart.checkDiscountCode({ discountCode: "nonsense" })
  expect(cart.discountCodeStore?.checkDiscountCodeErrorTx).toBe("ticket-cart.discount-code-form.invalid-code")
  await cart.checkDiscountCode({ discountCode: "omstart" })
  // The code takes the place of the membership price and isn't taken off it. A quarter off 18000
  // gives 13500 for the stalls, while a quarter off the member's 15300 would give 11475.
  expect(cart.calculatedSum).toBe(2 * 13500 + 10500)

  await cart.purchase(token)
  const discount = {
    discount: 25,
    discountType: "percentage",
    membershipTypeDiscountKey: null,
    discountCodeKey: "code-encore",
    discountCode: "omstart",
  }
  // The order has no quantities: two stalls become two equal entries, each with its own discount.
  const ticket = (ticketTypeKey: string) => ({ requestedInfoAnswers: [], discount, ticketTypeKey })
  expect(await lastOrder()).toEqual({
    type: "ticket",
    payload: {
      calculatedSum: 37500,
      currency: "SEK",
      activityKey: "spex-premiere",
      requestedTickets: [ticket("spex-stalls"), ticket("spex-stalls"), ticket("spex-balcony")],
    },
  })
  // For an order that costs something, "done" means that the server has reserved it. The checkout
  // is complete only after the payment.
  expect(cart).toMatchObject({ purchaseStatus: "done", isAwaitingPayment: true, checkoutCompleted: false })

  // Without the code, the membership price of 15300 is back, not the full price.
  cart.discountCodeStore?.removeDiscountCode("code-encore")
  expect(category("spex-stalls").netPrice).toBe(15300)
  expect(category("spex-stalls").discountCodes).toHaveLength(0)
})

test.each<[string, (rootStore: RootStore) => void]>([
  ["its checkout", ({ cartStore }) => cartStore.removeCart("checkout")],
  ["its buyer's session", (rootStore) => rootStore.signOutReset()],
])("a cart with a discount code goes with %s", async (_, end) => {
  const rootStore = await backend.signIn("ada@kivo.test")
  const { cart, category } = await openCheckout(rootStore, "spex-premiere")
  await cart.checkDiscountCode({ discountCode: "omstart" })
  // Makes sure that there is a code to clean up, or the test would pass without trying anything.
  expect(category("spex-stalls").discountCodes).toHaveLength(1)
  end(rootStore)
  expect(rootStore.cartStore.carts.size).toBe(0)
})

test("a free ticket whose answer gets lost is shown as taken, and is never taken twice", async () => {
  const rootStore = await backend.signIn("ada@kivo.test")
  const INIT = { method: "POST", path: "/student-app/v3/purchase/init" }
  const take = async (quantity: number) => {
    const { cart, category } = await openCheckout(rootStore, "boat-race")
    category("boat-bridge").setQuantity(quantity)
    await cart.purchase(token)
    const { checkoutCompleted, purchaseStatus, totalNumberOfEntries } = cart
    return { checkoutCompleted, purchaseStatus, totalNumberOfEntries }
  }
  // Counted at the backend, and compared with the count from before, so tickets that exist already
  // don't matter.
  const countTickets = async () =>
    (await backend.control.tickets()).filter(({ ticketTypeKey }) => ticketTypeKey === "boat-bridge").length
  const before = await countTickets()

  // The shop takes a second over it.
  await backend.control.replyWith({ ...INIT, lose: true })
  // With its answer lost, a free order can only be told by counting. `OrderModel` notes how many
  // the student has before sending, and takes the order as completed once that number has grown by
  // what was ordered.
  expect(await take(1)).toEqual({ checkoutCompleted: true, purchaseStatus: "done", totalNumberOfEntries: 1 })
  expect(await countTickets()).toBe(before + 1)
  await rootStore.ticketStore.getTicketsByActivity("boat-race")

  await backend.control.replyWith({ ...INIT, lose: true })
  const path = "/student-app/v4/tickets/by-activity"
  await backend.control.replyWith({ method: "GET", path, delayMs: 1 })
  // A count that can't be read is unknown, not zero. With one ticket owned and two ordered, the
  // order has arrived at three; a failure read as zero beforehand would lower that to two.
  await backend.control.replyWith({ method: "GET", path, status: 400 })
  expect(await take(2)).toEqual({ checkoutCompleted: true, purchaseStatus: "done", totalNumberOfEntries: 2 })
  // One from the first order and two from the second. Sending the second again would make it five.
  expect(await countTickets()).toBe(before + 3)
})

test("sends each ticket's answers and charges for them; a cleared one goes", async () => {
  const rootStore = await backend.signIn("ada@kivo.test")
  const { cart, category } = await openCheckout(rootStore, "formal-dinner")
  category("dinner-seat").setQuantity(2)
  // Relies on the order of the questions. The snapshots are plain objects, which can be spread
  // into the fields of the form.
  const [main, friends, drinks] = category("dinner-seat").requestedInfoList.map(({ requestedInfo }) =>
    getSnapshot(requestedInfo),
  )
  const venison = { id: "venison" }
  // The keys "0" and "1" number the tickets of one type. The second ticket's blank answer counts
  // as none, while its unticked box is still an answer: no.
  const fill = (first: object, second: object) =>
    cart.setRequestedInfoAnswers({
      "dinner-seat": {
        "dinner-main-course": { "0": { ...main, ...first }, "1": { ...main, ...second } },
        "dinner-friends": { "0": { ...friends, answer: "Bo" }, "1": { ...friends, answer: " " } },
        "dinner-drinks": { "0": { ...drinks, isChecked: true }, "1": { ...drinks } },
      },
    } as unknown as RequestedInfoForm)

  fill({ selectedOption: venison }, { selectedOption: venison })
  // Venison adds 4500 to each seat of 45000, and only the first ticket has drinks for 12000, which
  // makes 111000.
  expect([cart.calculatedSum, cart.readyForCheckoutWithRequestedInfo]).toEqual([2 * 49500 + 12000, true])
  fill({ selectedOption: venison }, { selectedOption: null })
  // The cleared choice takes its 4500 along, which leaves 106500. The main course is required, so
  // the cart isn't ready until the second ticket has one again.
  expect([cart.calculatedSum, cart.readyForCheckout]).toEqual([2 * 45000 + 4500 + 12000, false])
  fill({ selectedOption: venison }, { selectedOption: { id: "char" } })

  await cart.purchase(token)
  expect(cart.purchaseStatus).toBe("done")
  const { requestedTickets } = ((await lastOrder()) as TicketPurchaseDto).payload
  const option = (id: string, index: number, label: string, priceIncrement = 0) => ({
    ...{ id, index, label, priceIncrement },
  })
  const options = [
    option("beetroot", 0, "Baked beetroot"),
    option("char", 1, "Arctic char"),
    option("venison", 2, "Venison", 4500),
  ]
  const course = {
    ...{
      id: "dinner-main-course",
      index: 0,
      isRequired: true,
      question: "Which main course would you like?",
    },
    ...{ type: "MULTI_CHOICE", options },
  }
  const wine = {
    ...{ id: "dinner-drinks", index: 2, question: "Drinks with all three courses" },
    ...{ type: "CHECKBOX", priceIncrement: 12000 },
  }
  // The form named the dishes by id alone, but the request carries the whole option. The first
  // ticket's answers must match exactly and in order; for the second, others may stand beside
  // these two.
  expect(requestedTickets.map(({ requestedInfoAnswers }) => requestedInfoAnswers)).toEqual([
    [
      { ...course, selectedOption: options[2] },
      {
        ...{ id: "dinner-friends", index: 1, isRequired: false, answer: "Bo" },
        ...{ question: "Whom would you like to sit with?", type: "FREE_TEXT" },
      },
      { ...wine, isChecked: true },
    ],
    expect.arrayContaining([
      { ...course, selectedOption: options[1] },
      { ...wine, isChecked: false },
    ]),
  ])

  cart.cancelCurrentPurchase()
  category("dinner-seat").setQuantity(1)
  // The ticket that stays is number "0", with its venison and drinks; the other one's answers no
  // longer count.
  expect(cart.calculatedSum).toBe(45000 + 4500 + 12000)
})

test.each(["OMSTART", "nonsense"])(
  "leaving the checkout forgets the check of %s that is still out",
  async (code) => {
    const rootStore = await backend.signIn("ada@kivo.test")
    const { cart, category } = await openCheckout(rootStore, "spex-premiere")
    // Not awaited yet, so that the reset comes while the request is out. A late success must not
    // lower the price to 10500, nor a late refusal show an error in a checkout that was left.
    const check = cart.checkDiscountCode({ discountCode: code })
    cart.discountCodeStore!.resetDiscountCodes()
    await check
    expect(cart.discountCodeStore!.checkDiscountCodeErrorTx).toBeUndefined()
    expect(category("spex-balcony").netPrice).toBe(14000)
  },
)

test("two carts can hold the same code, and signing out breaks neither", async () => {
  const rootStore = await backend.signIn("ada@kivo.test")
  const { cart } = await openCheckout(rootStore, "spex-premiere")
  const activity = rootStore.activityStore.activityByKey("spex-premiere")!
  rootStore.cartStore.setTicketCart("other", activity)
  const other = rootStore.cartStore.cartByKey("other")!
  await cart.checkDiscountCode({ discountCode: "OMSTART" })
  await other.checkDiscountCode({ discountCode: "OMSTART" })
  const prices = () =>
    [cart, other].map(({ entryCategoryMap }) => entryCategoryMap.get("spex-balcony")!.netPrice)
  expect(prices()).toEqual([10500, 10500])

  // Taken while both carts hold the code. The round trip through JSON leaves plain data that
  // shares nothing with the live stores, as if read from storage.
  const saved = JSON.parse(JSON.stringify(getSnapshot(rootStore.cartStore)))
  other.discountCodeStore!.resetDiscountCodes()
  expect(prices()).toEqual([10500, 14000])

  // Watches from before the sign-out, so that complaints from tearing down the carts or restoring
  // them both fail the test.
  const error = jest.spyOn(console, "error")
  rootStore.signOutReset()
  applySnapshot(rootStore.cartStore, saved)
  // The restored cart still has its code, or the price wouldn't be 13500.
  expect(rootStore.cartStore.cartByKey("checkout")?.entryCategories[0]?.netPrice).toBe(13500)
  expect(error).not.toHaveBeenCalled()
})
