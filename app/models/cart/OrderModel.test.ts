/*
 * Drives whole checkouts on fake timers to pin down what becomes of an order whose outcome is
 * uncertain: when it blocks another purchase, when it is cancelled, and what its buyer is told
 * through orderWithNews. The tests set what the fake server answers, start a purchase without
 * awaiting it, and let pass move the clock so that polling and replies can run. Leaving,
 * restarting or signing out comes in between. Stored state outlives a restart within a test, so it
 * is removed after each one.
 */
import AsyncStorage from "@react-native-async-storage/async-storage"
import { AppState } from "react-native"
import { getSnapshot } from "mobx-state-tree"

import { appRun } from "@/platform/appRun/appRun"
import { remove, save } from "@/platform/keyValueStore/keyValueStore"
import { ticketTypeDto } from "@/services/api/activity/activityDto.fixture"
import { ticketDto } from "@/services/api/ticket/ticketDto.fixture"
import { Time } from "@/utils/Time"

import { heldReply } from "../helpers/fakeEnvironment"
import {
  CANCEL,
  INIT,
  openCheckout,
  paymentIntentParams,
  STATUS,
  statusReply,
  token,
} from "./openCheckout.fixture"
import { ARRIVAL_TIME } from "./OrderModel"

const TICKETS = "get /v4/tickets/by-activity"

/** In steps, as each answer starts the next timer. */
const pass = async (time = 0) => {
  // The first round moves the clock by 0 ms, so pass() only lets waiting promises finish. pass(3 *
  // Time.SECOND) makes four rounds: 0, then three of a second each. A fraction of a second is
  // dropped.
  for (let passed = 0; passed <= time; passed += Time.SECOND) {
    await jest.advanceTimersByTimeAsync(passed ? Time.SECOND : 0)
    // A reply can travel through several promises before the next timer is set, and a single flush
    // could leave that timer unset when the clock moves on.
    for (let turn = 0; turn < 10; turn++) await jest.advanceTimersByTimeAsync(0)
  }
}

const signIn = ({ authService }: ReturnType<typeof openCheckout>["rootStore"], uid: string) =>
  authService.setUser({ uid, email: `${uid}@kivo.test`, emailVerified: true })

/** A checkout whose tickets wait for their payment. */
const openReservation = async (checkout = openCheckout()) => {
  // The answer is set before the purchase, so that the first status request already finds it. The
  // purchase isn't awaited, as it needs the clock to move, which happens only in pass.
  checkout.answer("awaitingPayment", { paymentIntentParams })
  void checkout.cart.purchase(token)
  await pass(3 * Time.SECOND)
  return checkout
}

const openFreeCheckout = () => {
  const checkout = openCheckout()
  // Handed out with the checkout and read anew at each tickets request: a test that pushes a
  // ticket here makes the server look as if it had carried out the order.
  const tickets: ReturnType<typeof ticketDto>[] = []
  checkout.responders[TICKETS] = () => ({ data: tickets })
  checkout.addActivity([
    ticketTypeDto({ price: 0 }),
    ticketTypeDto({ ticketTypeKey: "balcony", name: "Balcony", price: 5_000 }),
  ])
  return { ...checkout, tickets }
}

const openNextCart = (
  rootStore: ReturnType<typeof openCheckout>["rootStore"],
  addActivity: ReturnType<typeof openCheckout>["addActivity"],
) => {
  // The root store is passed in since a restart makes a new one, which needs the activity before a
  // cart can be made for it. The cart has a key of its own but is for the same concert, so an
  // unsettled order can block it.
  addActivity(undefined, rootStore)
  rootStore.cartStore.setTicketCart("next", rootStore.activityStore.activityByKey("concert")!)
  const next = rootStore.cartStore.cartByKey("next")!
  next.entryCategories[0]!.setQuantity(2)
  return next
}

beforeEach(() => {
  jest.useFakeTimers()
  // Some tests put the app in the background by plain assignment, which restoreAllMocks doesn't
  // undo.
  AppState.currentState = "active"
  jest.spyOn(console, "warn").mockImplementation()
})
afterEach(async () => {
  jest.useRealTimers()
  jest.restoreAllMocks()
  // Otherwise the next test's store could start with the orders of this one. Real timers are back
  // by then, so the removal can't get stuck on a halted clock.
  await remove("root-v1")
})

test.each([
  ["a restart", "completed"],
  ["a restart", "awaitingPayment"],
  ["a sign-out", "completed"],
  ["a sign-out", "awaitingPayment"],
])("%s while paying: its buyer hears that it is %s, and buys nothing before", async (event, status) => {
  const checkout = openCheckout()
  const { answer, addActivity, cancelled, cart, count, fail, restart } = checkout
  let { rootStore } = checkout
  signIn(rootStore, "ada")
  await openReservation(checkout)
  cart.setPaymentPending()
  fail()

  if (event === "a restart") rootStore = restart()
  else rootStore.signOutReset()
  const openCart = () => openNextCart(rootStore, addActivity)

  signIn(rootStore, "bo")
  // The second user must neither be blocked by the first one's payment nor cause questions about
  // it: the count of status requests stays the same for a whole minute.
  const asked = count(STATUS)
  await pass(Time.MINUTE)
  expect([openCart().isOrderedElsewhere, count(STATUS)]).toEqual([false, asked])

  signIn(rootStore, "ada")
  const next = openCart()
  void next.purchase(token)
  await pass(Time.MINUTE)
  expect([next.isOrderedElsewhere, count(INIT), rootStore.cartStore.orderWithNews]).toEqual([
    true,
    1,
    undefined,
  ])

  answer(status)
  await pass(5 * Time.SECOND)
  expect(rootStore.cartStore.orderWithNews).toMatchObject({
    state: status === "completed" ? "completed" : "failed",
    items: [{ name: "Standard", count: 2 }],
  })
  expect([next.isOrderedElsewhere, cancelled.length]).toEqual([false, status === "completed" ? 0 : 1])
})

describe("a payment that the bank still approves", () => {
  const pay = async () => {
    const checkout = await openReservation()
    checkout.cart.setPaymentPending()
    return checkout
  }
  const loseAnswer = async ({ cart }: Awaited<ReturnType<typeof pay>>) => {
    void cart.settlePayment({ message: "Offline", isUnknown: true })
    await pass(Time.SECOND)
  }
  // Each way returns the root store in which the news has to turn up: a new one after a restart,
  // the same one after leaving.
  const moments = {
    "the app has ended": async ({ restart }: Awaited<ReturnType<typeof pay>>) => restart(),
    "its buyer has left without an answer": async (checkout: Awaited<ReturnType<typeof pay>>) => {
      await loseAnswer(checkout)
      checkout.cart.cancelCurrentPurchase()
      return checkout.rootStore
    },
  }

  describe.each(Object.entries(moments))("and %s", (_, leave) => {
    // The delays stay under the 30 s after which such a payment is given up: even the longest, 20
    // s plus 5 s for the next question, ends in completed without a cancellation.
    test.each([0, 5, 10, 20])("goes through if the server hears of it after %i s", async (seconds) => {
      const checkout = await pay()
      const { cartStore } = await leave(checkout)
      await pass(seconds * Time.SECOND)
      expect(cartStore.orderWithNews).toBeUndefined()
      checkout.answer("completed")
      await pass(5 * Time.SECOND)
      expect([cartStore.orderWithNews?.state, checkout.cancelled]).toEqual(["completed", []])
    })

    test.each(["canceledByTimeout", "validationFailed"])(
      "may have been taken if the server says %s",
      async (status) => {
        const checkout = await pay()
        const { cartStore } = await leave(checkout)
        checkout.answer(status)
        await pass(6 * Time.SECOND)
        expect(cartStore.orderWithNews?.state).toBe("unclear")
      },
    )

    test("is given up after 30 s", async () => {
      const checkout = await pay()
      const { cartStore } = await leave(checkout)
      // 29 s lie within the wait and 35 s beyond it. The extra seconds leave room for the status
      // request that comes before the cancellation.
      await pass(29 * Time.SECOND)
      expect([cartStore.orderWithNews, checkout.cancelled]).toEqual([undefined, []])
      await pass(6 * Time.SECOND)
      expect([cartStore.orderWithNews?.state, checkout.cancelled]).toEqual(["failed", ["reservation 1"]])
    })
  })

  test("may have been taken if the server ends it while its buyer waits without an answer", async () => {
    const checkout = await pay()
    await loseAnswer(checkout)
    checkout.answer("canceledByTimeout")
    await pass(6 * Time.SECOND)
    expect(checkout.getNews()).toBe("unclear")
  })

  test("may have been taken if the server has ended it, and then the app ends too", async () => {
    const { answer, cart, getNews, restart } = await pay()
    // No settlePayment comes before, so the payment still counts as under way, and the end of the
    // order isn't told yet. After the restart no payment sheet can report any more, and the news
    // comes out as unclear.
    cart.cancelCurrentPurchase()
    answer("canceledByTimeout")
    await pass(6 * Time.SECOND)
    expect(getNews()).toBeUndefined()
    const { cartStore } = restart()
    await pass(Time.SECOND)
    expect(cartStore.orderWithNews?.state).toBe("unclear")
  })

  test("isn't given up while the bank is being asked, although its buyer has left", async () => {
    const { answer, cancelled, cart, getNews } = await pay()
    cart.cancelCurrentPurchase()
    // Two minutes are four times the usual 30 s. That wait doesn't run out while settlePayment has
    // reported no result, even though the checkout was left.
    await pass(2 * Time.MINUTE)
    expect([getNews(), cancelled]).toEqual([undefined, []])
    answer("completed")
    await pass(5 * Time.SECOND)
    expect([getNews(), cancelled]).toEqual(["completed", []])
  })

  test("isn't cancelled for a slow answer that is older than the approval", async () => {
    const checkout = await pay()
    const { answer, cancelled, cart, getNews, responders } = checkout
    await loseAnswer(checkout)
    cart.cancelCurrentPurchase()
    // The status request that follows these 22 s is held back, and 9 s later, at 31 s, the wait is
    // over. Its answer, awaitingPayment, then arrives after the approval. Cancelling on it would
    // undo a paid order, so a newer answer is needed first.
    await pass(22 * Time.SECOND)
    const [tell, slow] = [responders[STATUS], heldReply()]
    responders[STATUS] = slow.responder
    await pass(9 * Time.SECOND)
    responders[STATUS] = tell
    answer("completed")
    slow.send(statusReply("awaitingPayment"))
    await pass(5 * Time.SECOND)
    expect([getNews(), cancelled]).toEqual(["completed", []])
  })

  test("and that the provider has called declined is asked about once more before it is cancelled", async () => {
    const { answer, cancelled, cart, getNews } = await pay()
    void cart.settlePayment({ message: "Declined" })
    await pass(Time.SECOND)
    answer("completed")
    cart.cancelCurrentPurchase()
    // No time passes here, so the question has to be sent by the leaving itself and not by a later
    // timer. Without it, the decline would cancel an order that the server knows as completed.
    await pass()
    expect([getNews(), cancelled]).toEqual(["completed", []])
  })

  test.each([
    ["while its buyer is in the bank's app, is told after a restart", "background", "failed"],
    ["in the checkout isn't told again", "active", undefined],
  ] as const)("and is declined %s", async (_, appState, news) => {
    const { cart, restart } = await pay()
    // The state at the moment of the decline counts: in the background the buyer can't have seen
    // the message, so it is kept for the next start; in the foreground it counts as read.
    AppState.currentState = appState
    void cart.settlePayment({ message: "Declined" })
    await pass(Time.SECOND)
    const { cartStore } = restart()
    await pass(40 * Time.SECOND)
    expect(cartStore.orderWithNews?.state).toBe(news)
  })

  test("isn't forgotten by a restart that can't read the storage", async () => {
    const { answer, restart } = await pay()
    // Replaces the stored state with broken JSON. The news still comes, so the payment has to be
    // known from outside this entry.
    await AsyncStorage.setItem("root-v1", "{")
    const { cartStore } = restart()
    answer("completed")
    await pass(5 * Time.SECOND)
    expect(cartStore.orderWithNews?.state).toBe("completed")
  })

  test("isn't given up because its buyer cancels the next try", async () => {
    const checkout = await pay()
    await loseAnswer(checkout)
    const { answer, cancelled, cart, getNews } = checkout
    // The second try ends in a cancellation, which says nothing about the first, whose answer was
    // lost. The reservation therefore stays until the server has spoken.
    cart.setPaymentPending()
    void cart.settlePayment({ message: "Cancelled", isCancellation: true })
    await pass(Time.SECOND)
    cart.cancelCurrentPurchase()
    await pass(20 * Time.SECOND)
    answer("completed")
    await pass(5 * Time.SECOND)
    expect([getNews(), cancelled]).toEqual(["completed", []])
  })

  test("and whose buyer stays without an answer completes the checkout by itself, however late", async () => {
    const checkout = await pay()
    await loseAnswer(checkout)
    const { answer, cancelled, cart } = checkout
    // The checkout shows an error and yet goes on waiting for the server. That is why it can
    // complete after a minute, well past the 30 s that hold for a buyer who has left.
    expect([cart.paymentStatus, cart.isAwaitingPayment]).toEqual(["error", true])
    await pass(Time.MINUTE)
    answer("completed")
    await pass(5 * Time.SECOND)
    expect([cart.checkoutCompleted, cancelled]).toEqual([true, []])
  })

  test("isn't cancelled for a word of the server that the app doesn't know", async () => {
    // Releases don't check what records are given.
    jest.replaceProperty(process, "env", { ...process.env, NODE_ENV: "production" })
    const { answer, cancelled, restart } = await pay()
    answer("beingReviewed")
    const { cartStore } = restart()
    await pass(Time.MINUTE)
    expect([cartStore.orderWithNews, cancelled]).toEqual([undefined, []])
  })
})

describe("a payment that the provider has taken, and the server hasn't heard of", () => {
  const pay = async () => {
    const checkout = await openReservation()
    checkout.cart.setPaymentPending()
    checkout.cart.setPaymentCompleted()
    await pass()
    return checkout
  }

  test("brings the tickets once the server has, and keeps nobody from buying more", async () => {
    const { answer, cancelled, cart, count, getNews, openAnother } = await pay()
    expect([cart.checkoutCompleted, openAnother().isOrderedElsewhere]).toEqual([true, false])
    cart.cancelCurrentPurchase()
    await pass(2 * Time.MINUTE)
    // Counted just before the server learns of the payment: exactly one more load has to follow,
    // even though the buyer has left. There is no news, as the thanks were already shown.
    const loaded = count(TICKETS)
    answer("completed")
    await pass(5 * Time.SECOND)
    expect([count(TICKETS), getNews(), cancelled]).toEqual([loaded + 1, undefined, []])
  })

  test("is never cancelled, however late the server hears of it", async () => {
    const { answer, cancelled, getNews } = await pay()
    await pass(35 * Time.MINUTE)
    answer("completed")
    await pass(5 * Time.SECOND)
    expect([cancelled, getNews()]).toEqual([[], undefined])
  })

  type Paid = Awaited<ReturnType<typeof pay>>
  const leave = ({ cart, rootStore }: Paid) => {
    cart.cancelCurrentPurchase()
    return rootStore
  }
  test.each([
    ["still reads the thanks", "canceledByTimeout", ({ rootStore }: Paid) => rootStore],
    ["still reads the thanks", "validationFailed", ({ rootStore }: Paid) => rootStore],
    ["has left", "internalError", leave],
    ["has started the app anew", "not found", ({ restart }: Paid) => restart()],
  ])("whoever %s when the server says %s hears whom to ask", async (_, status, goOn) => {
    const checkout = await pay()
    const { cartStore } = goOn(checkout)
    if (status === "not found") checkout.forget()
    else checkout.answer(status)
    await pass(6 * Time.SECOND)
    expect(cartStore.orderWithNews?.state).toBe("unclear")
    expect([checkout.cart.checkoutCompleted, checkout.cart.purchaseError]).toEqual([false, undefined])
  })

  test("is told after a restart if its buyer was in the bank's app until then", async () => {
    AppState.currentState = "background"
    const { answer, cart, getNews, restart } = await pay()
    answer("completed")
    await pass(6 * Time.SECOND)
    expect([cart.checkoutCompleted, getNews()]).toEqual([true, undefined])
    const { cartStore } = restart()
    await pass(6 * Time.SECOND)
    expect(cartStore.orderWithNews?.state).toBe("completed")
  })

  test.each([
    ["told to a buyer who was in the bank's app", "background", "completed"],
    ["not told again to one who has read it", "active", undefined],
  ] as const)("keeps them from paying again after a restart, and is %s", async (_, appState, news) => {
    AppState.currentState = appState
    const { addActivity, answer, cancelled, restart } = await pay()
    const rootStore = restart()
    const next = openNextCart(rootStore, addActivity)
    await pass(2 * Time.MINUTE)
    // Before a restart, a taken payment blocks no further purchase; after it, the next cart stays
    // blocked until the server knows the outcome. In both rows the block then ends, and only the
    // news depends on the app state.
    expect([next.isOrderedElsewhere, rootStore.cartStore.orderWithNews]).toEqual([true, undefined])
    answer("completed")
    await pass(5 * Time.SECOND)
    expect([next.isOrderedElsewhere, rootStore.cartStore.orderWithNews?.state]).toEqual([false, news])
    expect(cancelled).toEqual([])
  })
})

describe("a free order that the shop works on when the app ends", () => {
  const order = async () => {
    const checkout = openFreeCheckout()
    checkout.cart.entryCategoryMap.get("standard")!.setQuantity(1)
    void checkout.cart.purchase(token)
    await pass(3 * Time.SECOND)
    return checkout
  }

  test.each([
    ["completed", "completed"],
    ["validationFailed", "failed"],
  ])("goes on, and its buyer hears that it is %s", async (status, news) => {
    const { addActivity, answer, cancelled, restart } = await order()
    const rootStore = restart()
    const next = openNextCart(rootStore, addActivity)
    await pass(2 * Time.MINUTE)
    expect([next.unsettledOrder?.isFree, rootStore.cartStore.orderWithNews]).toEqual([true, undefined])
    answer(status)
    await pass(5 * Time.SECOND)
    expect(rootStore.cartStore.orderWithNews?.state).toBe(news)
    expect([next.isOrderedElsewhere, cancelled]).toEqual([false, []])
  })

  test("is cancelled if its buyer had left it", async () => {
    const { cancelled, cart, responders, restart } = await order()
    const cancel = responders[CANCEL]
    // Without a responder the first cancellation isn't confirmed, so the restarted app has to send
    // it again. The check uses includes, which allows the reservation to be listed more than once.
    responders[CANCEL] = undefined
    cart.cancelCurrentPurchase()
    await pass()
    responders[CANCEL] = cancel
    const { cartStore } = restart()
    await pass(5 * Time.SECOND)
    expect([cancelled.includes("reservation 1"), cartStore.orderWithNews]).toEqual([true, undefined])
  })
})

describe("an order of another browser tab, which has closed since", () => {
  const openSecondTab = async (checkout?: Awaited<ReturnType<typeof openReservation>>) => {
    checkout ??= await openReservation()
    // Calling close resolves the promise that whenOver returns, which plays the end of the first
    // tab. The id and the spy have to be in place before restart creates the second store, which
    // runs beside the first from then on.
    let close = () => {}
    const closed = new Promise<void>((resolve) => (close = resolve))
    jest.replaceProperty(appRun, "id", "second tab")
    jest.spyOn(appRun, "whenOver").mockReturnValue(closed)
    return { ...checkout, close, second: checkout.restart().cartStore }
  }

  test.each([
    ["completed", [], "completed"],
    ["awaitingPayment", ["reservation 1"], undefined],
  ])("is asked about first: if it is %s, cancels %j and tells %s", async (status, cancellations, news) => {
    const { answer, cancelled, close, second } = await openSecondTab()
    answer(status)
    // While the first tab is open, the second leaves the order alone for a whole minute. After
    // close it acts on the server's word: completed becomes news, awaitingPayment without a
    // payment attempt is cancelled silently.
    await pass(Time.MINUTE)
    expect([cancelled, second.orderWithNews]).toEqual([[], undefined])
    close()
    await pass(5 * Time.SECOND)
    expect([cancelled, second.orderWithNews?.state]).toEqual([cancellations, news])
  })

  test("isn't cancelled if it has been paid for since, and the bank takes its time", async () => {
    const { answer, cancelled, cart, close, rootStore, second } = await openSecondTab()
    cart.setPaymentPending()
    // The second store was made before the payment began, so it knows the order as unpaid. It has
    // to pick up this newer state after close; otherwise it would cancel, as in the test above.
    await save("root-v1", { cartStore: getSnapshot(rootStore.cartStore) })
    close()
    await pass(20 * Time.SECOND)
    answer("completed")
    await pass(5 * Time.SECOND)
    expect([cancelled, second.orderWithNews?.state]).toEqual([[], "completed"])
  })

  test("keeps nobody from buying the same once it is paid for, even before that tab closes", async () => {
    const first = await openReservation()
    first.cart.setPaymentPending()
    const { addActivity, answer, second } = await openSecondTab(first)
    const next = openNextCart(second.rootStore, addActivity)
    await pass(5 * Time.SECOND)
    expect(next.isOrderedElsewhere).toBe(true)
    answer("completed")
    await pass(5 * Time.SECOND)
    expect([next.isOrderedElsewhere, second.orderWithNews]).toEqual([false, undefined])
  })

  test("isn't told again", async () => {
    const { answer, cart, close, count, rootStore, second } = await openSecondTab()
    answer("completed")
    cart.setPaymentPending()
    cart.setPaymentCompleted()
    await pass()
    await save("root-v1", { cartStore: getSnapshot(rootStore.cartStore) })
    const asked = count(STATUS)
    close()
    await pass(5 * Time.SECOND)
    expect([second.orderWithNews, count(STATUS), count(CANCEL)]).toEqual([undefined, asked, 0])
  })
})

test("who has left a free order that was carried out hears of it, and isn't thanked for the next one with it", async () => {
  const { cart, count, rootStore, responders, tickets } = openFreeCheckout()
  cart.entryCategoryMap.get("standard")!.setQuantity(1)
  // The ticket is made, yet the reply is a 500: the order has been carried out and its buyer can't
  // know.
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
  // The new ticket belongs to the Standard order. Taking it for the answer to the balcony purchase
  // would thank the buyer for the wrong thing, so the cart goes back to idle and the news names
  // Standard.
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
  // Without a list of the tickets from before, a new one couldn't be told from an old one, so
  // nothing is sent yet. Once the tickets load, the order goes out without a second purchase call.
  expect([cart.purchaseStatus, cart.order?.canCount, count(INIT)]).toEqual(["pending", false, 0])
  responders[TICKETS] = read
  await pass(2 * Time.SECOND)
  expect([cart.order?.canCount, count(INIT)]).toEqual([true, 1])
})

test("an order that the server has refused is cancelled when its buyer leaves it", async () => {
  const { answer, cancelled, cart } = openCheckout()
  answer("validationFailed")
  void cart.purchase(token)
  await pass(3 * Time.SECOND)
  expect([cart.purchaseStatus, cancelled]).toEqual(["error", []])
  cart.cancelCurrentPurchase()
  await pass()
  expect(cancelled).toEqual(["reservation 1"])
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

test.each([400, 403, 500])(
  "a server that won't tell (%i) of a payment keeps nobody from buying for ever, and its buyer hears so",
  async (status) => {
    const { cart, getNews, openAnother, responders } = await openReservation()
    cart.setPaymentPending()
    cart.cancelCurrentPurchase()
    responders[STATUS] = () => ({ status })
    void cart.settlePayment({ message: "Declined" })
    // One minute in, the payment still blocks the same purchase and nothing is told. After 31
    // minutes in all the block is gone, and the news is unclear, since the money may have been
    // taken.
    await pass(Time.MINUTE)
    expect([getNews(), openAnother().isOrderedElsewhere]).toEqual([undefined, true])
    await pass(30 * Time.MINUTE)
    expect([getNews(), openAnother().isOrderedElsewhere]).toEqual(["unclear", false])
  },
)

test("a payment without an answer isn't forgotten while the phone is offline, whatever the payment sheet reports", async () => {
  const { answer, cart, count, openAnother, responders } = await openReservation()
  const tell = responders[STATUS]
  responders[STATUS] = undefined
  cart.setPaymentPending()
  void cart.settlePayment({ message: "Offline" })
  await pass()
  cart.cancelCurrentPurchase()
  // None of the next three calls may drop the earlier try, whose outcome is still open. The 40
  // minutes exceed the 31 within which an error reply ends the wait; with no reply at all it goes
  // on.
  cart.openPurchase()
  cart.setPaymentError({ message: "The sheet can't be prepared" })
  cart.setAwaitingPayment(null)
  await pass(40 * Time.MINUTE)
  expect([openAnother().isOrderedElsewhere, count(CANCEL)]).toEqual([true, 0])

  answer("completed")
  responders[STATUS] = tell
  await pass(5 * Time.SECOND)
  expect([cart.checkoutCompleted, count(CANCEL)]).toEqual([true, 0])
})

test.each([
  ["is refused plainly", 503, "error", false, undefined],
  ["may have arrived", 500, "pending", true, "failed"],
])("a free order that %s (%i): its buyer knows", async (_, status, purchaseStatus, isUnanswered, news) => {
  const { cart, getNews, responders } = openFreeCheckout()
  cart.entryCategoryMap.get("standard")!.setQuantity(1)
  // No ticket turns up in either row. After a 503 the order counts as not placed, so leaving it
  // brings no news. After a 500 it may still arrive, and is only called failed once ARRIVAL_TIME
  // is over.
  responders[INIT] = () => ({ status })
  void cart.purchase(token)
  await pass()
  expect(cart).toMatchObject({ purchaseStatus, isUnanswered, isAtStake: false })
  cart.cancelCurrentPurchase()
  await pass(ARRIVAL_TIME + Time.MINUTE)
  expect(getNews()).toBe(news)
})

test("a clock that is set back blocks no free orders", async () => {
  const { cart, count, responders } = openFreeCheckout()
  cart.entryCategoryMap.get("standard")!.setQuantity(1)
  responders[INIT] = () => ({ status: 500 })
  void cart.purchase(token)
  await pass()
  // Moves the date back but not the timers that are already set. A deadline reckoned from the old
  // date would now lie a day ahead and could block orders all that time.
  jest.setSystemTime(Date.now() - Time.DAY)
  await pass(3 * Time.SECOND)
  expect(cart.purchaseStatus).toBe("error")
  void cart.purchase(token)
  await pass(20 * Time.SECOND) // By that clock, the release is yet to come.
  expect(count(INIT)).toBe(2)
})

test("a free order that the shop has carried out while the app was closed for long is told, and shown", async () => {
  const { answer, cart, responders, restart } = openFreeCheckout()
  cart.entryCategoryMap.get("standard")!.setQuantity(1)
  void cart.purchase(token)
  await pass(3 * Time.SECOND)
  answer("completed")
  // Cancelling is answered with a 400, and an hour goes by on the clock, so the restarted app has
  // to learn the outcome from the status. It also loads the tickets, so that the new one can be
  // shown.
  responders[CANCEL] = () => ({ status: 400 })
  jest.setSystemTime(Date.now() + Time.HOUR)
  const next = restart()
  await pass(5 * Time.SECOND)
  expect(next.cartStore.orderWithNews?.state).toBe("completed")
  expect(next.ticketStore.getTicketsByActivityStatus).toBe("done")
})

test("a free order that has failed in a checkout beneath isn't placed once more", async () => {
  const { cart, count, openAnother, responders, tickets } = openFreeCheckout()
  cart.entryCategoryMap.get("standard")!.setQuantity(1)
  responders[INIT] = () => ({ status: 500 })
  void cart.purchase(token)
  await pass(ARRIVAL_TIME + Time.MINUTE)
  expect([cart.purchaseStatus, cart.isAtStake]).toEqual(["error", false])

  // The ticket of the failed order arrives late. The next cart wants the same free ticket type, so
  // it is completed with that one and INIT stays at 1.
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
  // The key of this reservation arrives after its buyer has left, while cancelling fails. It has
  // to be kept beside reservation 1 until cancelling works again.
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
  const { addActivity, cart, count, openAnother, rootStore } = await openReservation()
  cart.setPaymentPending()
  addActivity([ticketTypeDto({ ticketTypeKey: "blanket" })], undefined, "picnic")
  rootStore.cartStore.setTicketCart("picnic", rootStore.activityStore.activityByKey("picnic")!)
  const other = rootStore.cartStore.cartByKey("picnic")!
  other.entryCategories[0]!.setQuantity(1)
  // The cart for the concert is blocked, the one for the picnic isn't. INIT then rises to 2, so
  // the second purchase really goes out.
  expect([openAnother().isOrderedElsewhere, other.isOrderedElsewhere]).toEqual([true, false])
  void other.purchase(token)
  await pass(3 * Time.SECOND)
  expect([other.isAwaitingPayment, other.totalNumberOfEntries, count(INIT)]).toEqual([true, 1, 2])
})
