import { getSnapshot } from "mobx-state-tree"

import { Time } from "@/utils/Time"

import { ticketTypeDto } from "../activity/activityDto.fixture"
import { heldReply } from "../helpers/fakeEnvironment"
import { initialState } from "../root-store/initialState"
import { RootStoreModel } from "../root-store/RootStoreModel"
import { ticketDto } from "../ticket/ticketDto.fixture"
import { CANCEL, INIT, openCheckout, paymentIntentParams, STATUS, token } from "./openCheckout.fixture"

const TICKETS = "get /v4/tickets/by-activity"

/** In steps, as each answer starts the next timer. */
const pass = async (time = 0) => {
  for (let passed = 0; passed <= time; passed += Time.SECOND) {
    await jest.advanceTimersByTimeAsync(passed ? Time.SECOND : 0)
    for (let turn = 0; turn < 10; turn++) await jest.advanceTimersByTimeAsync(0)
  }
}

const signIn = ({ authService }: ReturnType<typeof openCheckout>["rootStore"], uid: string) =>
  authService.setUser({ uid, email: `${uid}@kivo.test`, emailVerified: true })

const openFreeCheckout = () => {
  const checkout = openCheckout()
  const tickets: ReturnType<typeof ticketDto>[] = []
  checkout.responders[TICKETS] = () => ({ data: tickets })
  checkout.addActivity([
    ticketTypeDto({ price: 0 }),
    ticketTypeDto({ ticketTypeKey: "balcony", name: "Balcony", price: 5_000 }),
  ])
  return { ...checkout, tickets }
}

beforeEach(() => {
  jest.useFakeTimers()
  jest.spyOn(console, "warn").mockImplementation()
})
afterEach(() => {
  jest.useRealTimers()
  jest.restoreAllMocks()
})

test.each([
  ["a restart", "completed"],
  ["a restart", "awaitingPayment"],
  ["a sign-out", "completed"],
  ["a sign-out", "awaitingPayment"],
])("%s while paying: its buyer hears that it is %s, and buys nothing before", async (event, status) => {
  const checkout = openCheckout()
  const { answer, addActivity, cancelled, cart, count, environment, fail } = checkout
  let { rootStore } = checkout
  signIn(rootStore, "ada")
  answer("awaitingPayment", { paymentIntentParams })
  void cart.purchase(token)
  await pass(3 * Time.SECOND)
  cart.setPaymentPending()
  fail()

  if (event === "a restart") {
    const cartStore = JSON.parse(JSON.stringify(getSnapshot(rootStore.cartStore)))
    rootStore = RootStoreModel.create({ ...initialState, cartStore }, environment)
  } else rootStore.signOutReset()
  const openCart = () => {
    addActivity(undefined, rootStore)
    rootStore.cartStore.setTicketCart("next", rootStore.activityStore.activityByKey("concert")!)
    const next = rootStore.cartStore.cartByKey("next")!
    next.entryCategories[0]!.setQuantity(2)
    return next
  }

  signIn(rootStore, "bo")
  const asked = count(STATUS)
  await pass(Time.MINUTE)
  expect([openCart().isPaidElsewhere, count(STATUS)]).toEqual([false, asked])

  signIn(rootStore, "ada")
  const next = openCart()
  void next.purchase(token)
  await pass(Time.MINUTE)
  expect([next.isPaidElsewhere, count(INIT), rootStore.cartStore.orderWithNews]).toEqual([true, 1, undefined])

  answer(status)
  await pass(5 * Time.SECOND)
  expect(rootStore.cartStore.orderWithNews).toMatchObject({
    state: status === "completed" ? "completed" : "unpaid",
    items: [{ name: "Standard", count: 2 }],
  })
  expect([next.isPaidElsewhere, cancelled.length]).toEqual([false, status === "completed" ? 0 : 1])
})

test("who has left a free order that was carried out hears of it, and isn't thanked for the next one with it", async () => {
  const { cart, count, rootStore, responders, tickets } = openFreeCheckout()
  cart.entryCategoryMap.get("standard")!.setQuantity(1)
  responders[INIT] = () => {
    tickets.push(ticketDto("taken"))
    return { status: 500 }
  }
  void cart.purchase(token)
  await pass()
  cart.cancelCurrentPurchase()
  cart.entryCategoryMap.get("standard")!.setQuantity(0)
  cart.entryCategoryMap.get("balcony")!.setQuantity(1)
  void cart.purchase(token)
  await pass(2 * Time.SECOND)
  expect(cart).toMatchObject({ checkoutCompleted: false, purchaseStatus: "idle" })
  const news = rootStore.cartStore.orderWithNews
  expect(news?.items).toMatchObject([{ name: "Standard", count: 1 }])

  news?.hear()
  void cart.purchase(token)
  await pass()
  expect([count(INIT), rootStore.cartStore.orderWithNews]).toEqual([2, undefined])
})

test("a free order without an answer is waited for as long as a busy shop takes", async () => {
  const { cart, count, responders, tickets } = openFreeCheckout()
  cart.entryCategoryMap.get("standard")!.setQuantity(1)
  responders[INIT] = undefined
  void cart.purchase(token)
  await pass(Time.MINUTE)
  expect(cart.purchaseStatus).toBe("pending")
  tickets.push(ticketDto("late"))
  await pass(2 * Time.SECOND)
  expect([cart.checkoutCompleted, count(INIT)]).toEqual([true, 1])
})

test("a free order goes out by itself as soon as the student's tickets can be read", async () => {
  const { cart, count, responders } = openFreeCheckout()
  cart.entryCategoryMap.get("standard")!.setQuantity(1)
  const read = responders[TICKETS]
  responders[TICKETS] = () => ({ status: 500 })
  void cart.purchase(token)
  await pass(10 * Time.SECOND)
  expect([cart.purchaseStatus, cart.order?.isHeldUp, count(INIT)]).toEqual(["pending", true, 0])
  responders[TICKETS] = read
  await pass(2 * Time.SECOND)
  expect([cart.order?.isHeldUp, count(INIT)]).toEqual([false, 1])
})

test("tickets that an unanswered order may hold are called that, and not too many", async () => {
  const { answer, cart, responders } = openCheckout()
  const reserve = responders[INIT]
  responders[INIT] = () => ({ status: 500 })
  void cart.purchase(token)
  await pass()
  expect(cart.purchaseStatus).toBe("error")

  responders[INIT] = reserve
  answer("validationFailed", { error: { code: 101, message: "", metadata: { ticketTypeKey: "standard" } } })
  void cart.purchase(token)
  await pass(2 * Time.SECOND)
  expect(cart.purchaseErrorMessage).toMatch(/^We got no answer to your last order/)
})

test.each([400, 403])(
  "a server that won't tell (%i) of a payment keeps nobody from buying for ever",
  async (status) => {
    const { answer, cart, openAnother, responders } = openCheckout()
    answer("awaitingPayment", { paymentIntentParams })
    void cart.purchase(token)
    await pass(3 * Time.SECOND)
    cart.setPaymentPending()
    cart.cancelCurrentPurchase()
    responders[STATUS] = () => ({ status })
    void cart.settlePayment({ message: "Declined" })
    await pass(Time.MINUTE)
    expect(openAnother().isPaidElsewhere).toBe(true)
    await pass(30 * Time.MINUTE)
    expect(openAnother().isPaidElsewhere).toBe(false)
  },
)

test("a free order that the shop has carried out while the app was closed for long is told, and shown", async () => {
  const { answer, cart, environment, responders, rootStore } = openFreeCheckout()
  cart.entryCategoryMap.get("standard")!.setQuantity(1)
  void cart.purchase(token)
  await pass(3 * Time.SECOND)
  answer("completed")
  responders[CANCEL] = () => ({ status: 400 })
  const cartStore = JSON.parse(JSON.stringify(getSnapshot(rootStore.cartStore)))
  jest.setSystemTime(Date.now() + Time.HOUR)
  const next = RootStoreModel.create({ ...initialState, cartStore }, environment)
  await pass(5 * Time.SECOND)
  expect(next.cartStore.orderWithNews?.state).toBe("completed")
  expect(next.ticketStore.getTicketsByActivityStatus).toBe("done")
})

test("a free order that has failed in a checkout beneath isn't placed once more", async () => {
  const { cart, count, openAnother, responders, tickets } = openFreeCheckout()
  cart.entryCategoryMap.get("standard")!.setQuantity(1)
  responders[INIT] = () => ({ status: 500 })
  void cart.purchase(token)
  await pass(3 * Time.MINUTE)
  expect([cart.purchaseStatus, cart.isAtStake]).toEqual(["error", false])

  tickets.push(ticketDto("late"))
  const next = openAnother()
  next.entryCategoryMap.get("standard")!.setQuantity(1)
  void next.purchase(token)
  await pass(3 * Time.SECOND)
  expect([count(INIT), next.checkoutCompleted]).toEqual([1, true])
})

test("of two orders that can't be settled, both are given up as soon as they can", async () => {
  const { answer, cancelled, cart, fail, responders } = openCheckout()
  const [reserve, cancel] = [responders[INIT], responders[CANCEL]]
  const slow = heldReply()
  responders[INIT] = slow.responder
  void cart.purchase(token)
  await pass()
  cart.cancelCurrentPurchase()

  responders[INIT] = reserve
  responders[CANCEL] = () => ({ status: 500 })
  fail()
  void cart.purchase(token)
  await pass()
  slow.send({ data: { cartKey: "slow" } })
  await pass(11 * Time.MINUTE)
  void cart.purchase(token)
  await pass(3 * Time.SECOND)
  cart.cancelCurrentPurchase()

  responders[CANCEL] = cancel
  answer("awaitingPayment", { paymentIntentParams })
  await pass(Time.MINUTE)
  expect(cancelled.toSorted()).toEqual(["reservation 1", "slow"])
})

test("a payment that isn't settled keeps nobody from buying from another activity", async () => {
  const { addActivity, answer, cart, count, openAnother, rootStore } = openCheckout()
  answer("awaitingPayment", { paymentIntentParams })
  void cart.purchase(token)
  await pass(3 * Time.SECOND)
  cart.setPaymentPending()
  addActivity(undefined, undefined, "picnic")
  rootStore.cartStore.setTicketCart("picnic", rootStore.activityStore.activityByKey("picnic")!)
  const other = rootStore.cartStore.cartByKey("picnic")!
  expect([openAnother().isPaidElsewhere, other.isPaidElsewhere]).toEqual([true, false])
  void other.purchase(token)
  await pass()
  expect(count(INIT)).toBe(2)
})
