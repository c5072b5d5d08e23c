/*
 * Drives a ticket cart through reserving, paying, leaving and trying again, against faked server
 * replies and a fake clock. A test opens a checkout, chooses what the server answers through
 * responders, answer or fail, starts a purchase without awaiting it and then lets time pass. It
 * judges the result by the cart's state and by how many requests went out, since a wrong order of
 * steps shows up as a second reservation or a missing cancellation. Held replies keep a request
 * open, so that the buyer can leave or press again in between.
 */
import { getSnapshot } from "mobx-state-tree"

import { crashReporter } from "@/platform/crashReporter/crashReporter"
import { activityDto, ticketTypeDto } from "@/services/api/activity/activityDto.fixture"
import { ticketDto } from "@/services/api/ticket/ticketDto.fixture"
import { Time } from "@/utils/Time"

import { fakeEnvironment, heldReply } from "../helpers/fakeEnvironment"
import { logActions } from "../root-store/actionLog"
import { initialState } from "../root-store/initialState"
import { RootStoreModel } from "../root-store/RootStoreModel"
import {
  CANCEL,
  INIT,
  openCheckout as openAnyCheckout,
  paymentIntentParams,
  STATUS,
  statusReply,
  token,
} from "./openCheckout.fixture"
import { ARRIVAL_TIME } from "./OrderModel"

// Jest hoists this call above the imports, so the crashReporter imported here is this mock, and
// the log test at the end can read its calls.
jest.mock("@/platform/crashReporter/crashReporter", () => ({
  crashReporter: {
    breadcrumb: jest.fn(),
    event: jest.fn(),
    reportError: jest.fn(),
    reportWarning: jest.fn(),
    setContext: jest.fn(),
  },
}))

/** Each step of a flow may take a turn of its own. */
const settle = async () => {
  // Advancing by 0 ms fires timers that are due and lets promise callbacks run. Ten rounds let a
  // chain of replies and follow-up requests finish without moving the clock.
  for (let turn = 0; turn < 10; turn++) await jest.advanceTimersByTimeAsync(0)
}
/**
 * Wraps the fixture's checkout and adds a shortcut to the point where most payment tests begin.
 * With a startDate the sale opens at that moment.
 */
const openCheckout = (startDate?: number) => {
  const checkout = openAnyCheckout(startDate)
  return {
    ...checkout,
    /** Reserves, and opens the payment sheet. */
    reserve: async () => {
      // The answer has to be set before the purchase starts, because the status is first asked for
      // after 2 s and is to be awaitingPayment by then.
      checkout.answer("awaitingPayment", { paymentIntentParams })
      // Not awaited: the purchase waits on timers that move only when pass advances the clock, so
      // awaiting it here would hang.
      void checkout.cart.purchase(token)
      await pass(2 * Time.SECOND)
      checkout.cart.setAwaitingPayment(null)
    },
  }
}

/**
 * Lets work in progress set its timers before the clock moves, and lets the replies to what those
 * timers sent arrive before the test looks. With pass(0) only the replies are worked off.
 */
const pass = async (time: number) => {
  await settle()
  await jest.advanceTimersByTimeAsync(time)
  await settle()
}

beforeEach(() => {
  // The fake clock also governs Date.now(), so sale dates computed in a test move along with pass.
  jest.useFakeTimers()
  jest.spyOn(console, "warn").mockImplementation()
})
afterEach(() => {
  jest.useRealTimers()
  // Takes back the spies on console.warn and Math.random, so that a fixed random value doesn't
  // reach the next test.
  jest.restoreAllMocks()
})

describe("reserving", () => {
  test("asks first after 2 s, then every 2 s, and gives up after 10 minutes", async () => {
    const { cart, count, cancelled } = openCheckout()
    void cart.purchase(token)
    // At 1,999 ms the reservation has gone out but no status has been asked for; the next
    // millisecond brings the first question.
    await pass(2 * Time.SECOND - 1)
    expect([count(INIT), count(STATUS)]).toEqual([1, 0])
    await pass(1)
    expect(count(STATUS)).toBe(1)
    await pass(2 * Time.SECOND)
    expect(count(STATUS)).toBe(2)

    await pass(10 * Time.MINUTE)
    expect(cart.purchaseStatus).toBe("error")
    const asked = count(STATUS)
    // 10 minutes are 600 s, and one question per 2 s makes 300 at most.
    expect(asked).toBeLessThanOrEqual(300)
    await pass(10 * Time.MINUTE)
    expect(count(STATUS)).toBe(asked)
    // A timer left over here would mean that the polling goes on after the purchase has failed.
    expect(jest.getTimerCount()).toBe(0)

    cart.cancelCurrentPurchase()
    await pass(0)
    // Giving up asking doesn't give back the tickets. The cart still knows its reservation after
    // the error, and leaving cancels it.
    expect(cancelled).toEqual(["reservation 1"])
  })

  test("asks again while the status can't be had", async () => {
    const { answer, cart, count, responders } = openCheckout()
    const reply = responders[STATUS]
    const failures = [{ status: 500 }, { status: 429 }, { data: "" }]
    // Each request uses up one failure; once the list is empty, shift returns undefined and the
    // ordinary reply takes over.
    responders[STATUS] = (body) => failures.shift() ?? reply!(body)
    answer("completed")
    void cart.purchase(token)
    // The three failures are met at 2, 4 and 6 s and leave the purchase pending. The fourth
    // question, at 8 s, hears completed, still on the first reservation.
    for (const asked of [1, 2, 3]) {
      await pass(2 * Time.SECOND)
      expect([cart.purchaseStatus, count(STATUS)]).toEqual(["pending", asked])
    }
    await pass(2 * Time.SECOND)
    expect([cart.checkoutCompleted, count(INIT)]).toEqual([true, 1])
  })

  test("doesn't take a free ticket from before, which the app hasn't loaded yet, for one that was never ordered", async () => {
    const { addActivity, cart, responders } = openCheckout()
    addActivity([ticketTypeDto({ price: 0 })])
    cart.entryCategoryMap.get("standard")!.setQuantity(1)
    const tickets = [ticketDto("from before")]
    // The responder hands out this same array on each request, so the ticket pushed further down
    // appears in later replies.
    responders["get /v4/tickets/by-activity"] = () => ({ data: tickets })
    responders[INIT] = undefined
    void cart.purchase(token)
    await pass(ARRIVAL_TIME)
    await pass(2 * Time.SECOND)
    // The ticket from before must not count as proof of this order, even though the app sees it
    // for the first time during the purchase.
    expect(cart).toMatchObject({ purchaseStatus: "error", checkoutCompleted: false })

    tickets.push(ticketDto("ordered all the same"))
    void cart.purchase(token)
    await pass(0)
    // Now there is a ticket that wasn't there when the order began, so the second press finds the
    // order carried out.
    expect(cart).toMatchObject({ purchaseStatus: "done", checkoutCompleted: true })
  })

  test("orders nothing free for a buyer who has left before the order went out", async () => {
    const { addActivity, cart, count, responders } = openCheckout()
    addActivity([ticketTypeDto({ price: 0 })])
    const tickets = heldReply()
    // A free purchase looks up the buyer's tickets before it orders. Holding that reply leaves a
    // gap in which the buyer can go.
    responders["get /v4/tickets/by-activity"] = tickets.responder
    void cart.purchase(token)
    await pass(0)
    cart.cancelCurrentPurchase()
    tickets.send({ data: [] })
    await pass(0)
    // The purchase has to check again after the lookup whether its buyer is still there; otherwise
    // the late reply would set off an order.
    expect([count(INIT), cart.purchaseStatus]).toEqual([0, "idle"])
  })

  test("a second press does nothing, before the reservation and after it", async () => {
    const { cart, count, reserve } = openCheckout()
    void cart.purchase(token)
    // reserve presses purchase itself, which makes this the second press, before the reservation
    // is answered. The one below comes after it.
    await reserve()
    void cart.purchase(token)
    await pass(Time.MINUTE)
    expect(count(INIT)).toBe(1)
  })

  // The second column is the session status that remains. Only validationFailed keeps its session.
  test.each([
    ["canceledByTimeout", undefined],
    ["internalError", undefined],
    ["validationFailed", "validationFailed"],
  ])("%s fails the purchase and leaves the session %s", async (status, left) => {
    const { cart, answer } = openCheckout()
    // All three rows send the same error details, so whether a message appears depends on the
    // status alone.
    answer(status, { error: { code: 101, message: "", metadata: { ticketTypeKey: "standard" } } })
    void cart.purchase(token)
    await pass(2 * Time.SECOND)
    expect([cart.purchaseStatus, cart.session?.status]).toEqual(["error", left])
    // For the first two rows left is undefined, and so is the expected message.
    expect(cart.purchaseErrorMessage).toBe(left && 'You cannot buy more tickets of ticket type "Standard"')
  })

  test("spreads the purchases of the first minute over 20 s", async () => {
    // The sale opened 59 s ago, just inside the first minute, in which purchases are spread out.
    const { cart, count, cancelled } = openCheckout(Date.now() - 59 * Time.SECOND)
    jest.spyOn(Math, "random").mockReturnValue(0.75)
    void cart.purchase(token)
    // With the random value at 0.75 the wait is 0.75 × 20 s = 15 s, so 1 ms earlier nothing has
    // been sent.
    await pass(15 * Time.SECOND - 1)
    expect(count(INIT)).toBe(0)
    cart.cancelCurrentPurchase()
    await pass(Time.MINUTE)
    // Leaving during the wait ends it: no reservation follows, and with none made there is nothing
    // to cancel.
    expect([count(INIT), cancelled, cart.purchaseStatus]).toEqual([0, [], "idle"])

    void cart.purchase(token)
    // By now the sale is about 134 s old (59 + 15 + 60), past the first minute, so the reservation
    // goes out without a wait.
    await pass(0)
    expect(count(INIT)).toBe(1)
  })
})

describe("leaving", () => {
  test("gives up a reservation whose answer comes too late, and leaves the next purchase alone", async () => {
    const { cart, cancelled, responders, requests } = openCheckout()
    const first = heldReply()
    const reserve = responders[INIT]
    responders[INIT] = first.responder
    void cart.purchase(token)
    await pass(0)
    cart.cancelCurrentPurchase()

    // The first request keeps its held reply; only the second purchase gets the ordinary one.
    responders[INIT] = reserve
    void cart.purchase(token)
    await pass(0)
    first.send({ data: { cartKey: "late" } })
    await pass(0)
    // The late key belongs to a purchase that nobody waits for, so it is cancelled straight away
    // and must not replace the key of the running session.
    expect(cancelled).toEqual(["late"])
    expect(cart.session?.cartKey).toBe("reservation 1")
    expect(requests.filter((request) => request === INIT)).toHaveLength(2)
  })

  test("a free order that is still unanswered when its buyer leaves isn't placed a second time", async () => {
    const { addActivity, answer, cart, count, responders } = openCheckout()
    addActivity([ticketTypeDto({ price: 0 })])
    const reservation = heldReply()
    responders[INIT] = reservation.responder
    responders[CANCEL] = () => ({ status: 400 })
    void cart.purchase(token)
    await pass(0)
    cart.cancelCurrentPurchase()
    void cart.purchase(token)
    await pass(Time.SECOND)
    // The first order may yet be carried out, so the second press has to wait for its answer
    // instead of ordering again.
    expect(count(INIT)).toBe(1)

    answer("completed")
    reservation.send({ data: { cartKey: "late" } })
    await pass(0)
    // The cancellation is refused with 400 and the status says completed, so the first order
    // counts as the purchase.
    expect([cart.checkoutCompleted, count(INIT)]).toEqual([true, 1])
  })

  test("the next purchase waits until the server has given the tickets back", async () => {
    const { cart, count, reserve, responders } = openCheckout()
    await reserve()
    const cancellation = heldReply()
    responders[CANCEL] = cancellation.responder
    cart.cancelCurrentPurchase()
    void cart.purchase(token)
    await pass(0)
    // While the cancellation is unanswered the tickets are still taken, and a new reservation sent
    // now could compete with the buyer's own old one.
    expect(count(INIT)).toBe(1)
    cancellation.send({})
    await pass(0)
    expect([count(INIT), count(CANCEL), cart.session?.cartKey]).toEqual([2, 1, "reservation 2"])
  })

  test("a status that was asked for before doesn't touch the next purchase", async () => {
    const { cart, responders, cancelled } = openCheckout()
    const late = heldReply()
    responders[STATUS] = late.responder
    void cart.purchase(token)
    await pass(2 * Time.SECOND)
    cart.cancelCurrentPurchase()
    void cart.purchase(token)
    // This reply belongs to the cancelled purchase. Were it applied to whatever runs now, the new
    // purchase would appear completed without having been paid.
    late.send(statusReply("completed"))
    await pass(0)
    expect(cart).toMatchObject({ purchaseStatus: "pending", checkoutCompleted: false })
    expect(cancelled).toEqual(["reservation 1"])
  })

  describe.each(["the same checkout", "another one"])(
    "while the status is unknown, and buying again in %s",
    (place) => {
      // The columns are the server's status, what the next cart shows, and the number of
      // reservations and of cancellations in the whole test.
      test.each([
        ["completed", { checkoutCompleted: false, purchaseStatus: "idle" }, 1, 0],
        ["awaitingPayment", { purchaseStatus: "pending" }, 2, 1],
        ["canceledByTimeout", { purchaseStatus: "pending" }, 2, 0],
      ])("waits until the server says that it is %s", async (status, outcome, orders, cancellations) => {
        const { answer, cart, count, fail, openAnother, responders } = openCheckout()
        const cancel = responders[CANCEL]
        fail()
        // A completed order is refused cancellation with 400; in the other rows the cancellation
        // fails with 500 until the original responder is put back.
        responders[CANCEL] = () => ({ status: status === "completed" ? 400 : 500 })
        void cart.purchase(token)
        await pass(2 * Time.SECOND)
        cart.cancelCurrentPurchase()

        const next = place === "another one" ? openAnother() : cart
        // One ticket instead of two makes this a different order, so an old one that turns out
        // completed must not mark it as bought.
        next.entryCategoryMap.get("standard")!.setQuantity(1)
        void next.purchase(token)
        await pass(0)
        // As long as the old order's fate is unknown the new purchase ends in an error, and no
        // second reservation is sent.
        expect([next.purchaseStatus, count(INIT)]).toEqual(["error", 1])

        answer(status)
        responders[CANCEL] = cancel
        void next.purchase(token)
        await pass(0)
        expect(next).toMatchObject(outcome)
        // The status is asked for before anything is cancelled. Only awaitingPayment still holds
        // tickets to give back; the other two need no cancellation.
        expect([count(INIT), count(CANCEL)]).toEqual([orders, cancellations])
      })
    },
  )

  test("hears at the next try of an order that was carried out all the same", async () => {
    const { answer, cart, count, responders } = openCheckout()
    const [reservation, status] = [heldReply(), heldReply()]
    responders[INIT] = reservation.responder
    responders[CANCEL] = () => ({ status: 400 })
    void cart.purchase(token)
    await pass(0)
    cart.cancelCurrentPurchase()
    reservation.send({ data: { cartKey: "late" } })
    await pass(0)

    const reply = responders[STATUS]
    responders[STATUS] = status.responder
    void cart.purchase(token)
    await pass(0)
    cart.cancelCurrentPurchase()
    status.send(statusReply("completed"))
    await pass(0)
    // The buyer left before the status arrived, so the completed order is not shown yet, only
    // remembered.
    expect(cart.purchaseStatus).toBe("idle")

    responders[STATUS] = reply
    // The server now says something else, so the completion below can only come from what the cart
    // heard earlier.
    answer("canceledByUser")
    void cart.purchase(token)
    await pass(0)
    expect([cart.checkoutCompleted, count(INIT)]).toEqual([true, 1])
  })

  test("a completed purchase is not cancelled", async () => {
    const { cart, cancelled, reserve } = openCheckout()
    await reserve()
    cart.setPaymentPending()
    cart.setPaymentCompleted()
    expect(cart.checkoutCompleted).toBe(true)
    cart.cancelCurrentPurchase()
    await pass(10 * Time.MINUTE)
    expect([cancelled, cart.purchaseStatus, cart.totalNumberOfEntries]).toEqual([[], "idle", 2])
  })

  test("the next run cancels what a reload has left open, once", async () => {
    const { cart, rootStore, reserve } = openCheckout()
    await reserve()
    cart.setPaymentMethod({ image: "", label: "4242" })
    // The round trip through JSON leaves just what a stored copy would hold, without live objects.
    const saved = JSON.parse(JSON.stringify(getSnapshot(rootStore.cartStore)))
    expect(JSON.stringify(saved)).not.toContain("hush")

    const next = fakeEnvironment({ [CANCEL]: () => ({}), [STATUS]: () => statusReply("awaitingPayment") })
    const { cartStore } = RootStoreModel.create({ ...initialState, cartStore: saved }, next.environment)
    await pass(10 * Time.MINUTE)
    // After the reload the old reservation's status is checked first, then cancelled, and its cart
    // is dropped. Ten minutes show that neither request is repeated.
    expect([next.requests, cartStore.carts.size]).toEqual([[STATUS, CANCEL], 0])
  })
})

describe("the payment window", () => {
  test("ends after 5 minutes with one cancellation, also for whoever leaves then", async () => {
    const { cart, cancelled, reserve } = openCheckout()
    await reserve()
    await pass(5 * Time.MINUTE - 1)
    // The status done means that reserving is finished, not that the tickets are paid for;
    // checkoutCompleted tells that.
    expect(cart.purchaseStatus).toBe("done")
    await pass(1)
    expect(cart.purchaseErrorMessage).toContain("Time ran out.")
    // The expired window has already cancelled the reservation, so leaving afterwards must not
    // send a second cancellation.
    cart.cancelCurrentPurchase()
    await pass(10 * Time.MINUTE)
    expect(cancelled).toEqual(["reservation 1"])
  })

  test("waits for a payment that is being confirmed", async () => {
    const { cart, cancelled, reserve } = openCheckout()
    await reserve()
    cart.setPaymentPending()
    // Six minutes exceed the five-minute window, but a payment under way could still succeed, so
    // the reservation has to stay.
    await pass(6 * Time.MINUTE)
    expect([cart.purchaseStatus, cancelled]).toEqual(["done", []])
    void cart.settlePayment({ code: "Failed", message: "Declined" })
    await pass(0)
    // The failed payment ends the waiting. As the window has passed meanwhile, the purchase ends
    // as a timeout and the tickets go back.
    expect([cart.purchaseError?.code, cancelled]).toEqual(["payment-timeout", ["reservation 1"]])
  })

  test.each([
    ["succeeds", [], true, "done"],
    ["fails", ["reservation 1"], false, "idle"],
  ])(
    "a payment that %s after its buyer has left decides",
    async (outcome, cancellations, isBought, status) => {
      const { cart, cancelled, count, reserve } = openCheckout()
      await reserve()
      cart.setPaymentPending()
      cart.cancelCurrentPurchase()
      void cart.purchase(token)
      await pass(0)
      // While the payment is undecided, leaving cancels nothing and buying again reserves nothing.
      expect([cancelled, count(INIT)]).toEqual([[], 1])

      if (outcome === "succeeds") cart.setPaymentCompleted()
      else void cart.settlePayment({ message: "Declined" })
      await pass(0)
      expect(cancelled).toEqual(cancellations)
      expect(cart).toMatchObject({ checkoutCompleted: isBought, purchaseStatus: status })
    },
  )

  test.each([
    ["before the payment is through", false],
    ["after it", true],
  ])("whoever chooses anew while paying, and returns %s, sees what they pay for", async (_, isThrough) => {
    const { cart, reserve } = openCheckout()
    await reserve()
    cart.setPaymentPending()
    cart.cancelCurrentPurchase()
    const standard = cart.entryCategoryMap.get("standard")!
    standard.setQuantity(1)
    if (isThrough) {
      cart.setPaymentCompleted()
      // Completing the payment brings back the two tickets that were paid for, in place of the one
      // chosen meanwhile.
      expect(cart.totalNumberOfEntries).toBe(2)
      standard.setQuantity(1)
    }
    // Opening the purchase again must replace the later choice of one ticket by the two that are
    // being or have been paid for.
    cart.openPurchase()
    expect([cart.totalNumberOfEntries, cart.checkoutCompleted]).toEqual([2, isThrough])

    // A payment that fails now leaves the buyer with the same purchase.
    if (!isThrough) cart.setPaymentError({ message: "Declined" })
    expect(cart.purchaseStatus).toBe("done")
  })

  test.each([
    ["leaves before the failure", "completed", "completed", []],
    ["leaves before the failure", "awaitingPayment", "failed", ["reservation 1"]],
    ["leaves after the failure", "completed", "completed", []],
    ["leaves after the failure", "canceledByTimeout", "failed", []],
  ])(
    "a buyer who %s of an unanswered payment can't buy again until the server says that it is %s",
    async (moment, status, outcome, cancellations) => {
      const { answer, cancelled, cart, count, fail, getNews, openAnother, reserve, rootStore } =
        openCheckout()
      await reserve()
      cart.setPaymentPending()
      // From here on the status can't be had, so the reported payment failure can't be confirmed
      // and the purchase stays undecided.
      fail()
      if (moment === "leaves before the failure") cart.cancelCurrentPurchase()
      void cart.settlePayment({ message: "Offline" })
      await pass(0)
      if (moment === "leaves after the failure") cart.cancelCurrentPurchase()
      await pass(Time.MINUTE)

      const another = openAnother()
      void another.purchase(token)
      await pass(0)
      // The open payment blocks other carts too: another one knows of it, and its press sends no
      // reservation.
      expect([getNews(), another.isOrderedElsewhere, count(INIT)]).toEqual([undefined, true, 1])

      answer(status)
      // Five seconds are enough for the status to be asked for again. A reservation still awaiting
      // payment is then cancelled; one that has timed out needs no cancellation.
      await pass(5 * Time.SECOND)
      expect([getNews(), cancelled]).toEqual([outcome, cancellations])
      rootStore.cartStore.orderWithNews?.hear()
      void another.purchase(token)
      await pass(0)
      expect(count(INIT)).toBe(2)
    },
  )

  // The news depends on what is known: a timed-out reservation without a reported payment result
  // is unclear, while a reported failure with a forgotten reservation is failed.
  test.each([
    ["a payment whose end nobody reports", "canceledByTimeout", false, "unclear"],
    ["a payment whose end nobody reports", "completed", false, "completed"],
    ["a server that has forgotten the reservation", undefined, true, "failed"],
  ])("%s doesn't keep a buyer who has left from buying again", async (_, status, hasFailed, news) => {
    const { answer, cart, forget, getNews, openAnother, reserve } = openCheckout()
    await reserve()
    cart.setPaymentPending()
    cart.cancelCurrentPurchase()
    const another = openAnother()
    if (status) answer(status)
    else forget()
    if (hasFailed) void cart.settlePayment({ message: "Declined" })
    // After five minutes the order no longer blocks another cart, even if the payment sheet never
    // reported back.
    await pass(5 * Time.MINUTE)
    expect([getNews(), another.isOrderedElsewhere]).toEqual([news, false])
  })

  test("doesn't end an unanswered payment before the server can be asked", async () => {
    const { answer, cancelled, cart, fail, getNews, reserve } = openCheckout()
    await reserve()
    cart.setPaymentPending()
    fail()
    void cart.settlePayment({ message: "Offline" })
    await pass(6 * Time.MINUTE)
    // The window is over, but cancelling without knowing the status could undo a payment that went
    // through.
    expect([cart.purchaseStatus, cancelled]).toEqual(["done", []])
    answer("completed")
    await pass(5 * Time.SECOND)
    // The buyer never left, so the cart itself shows the result and there is no separate news.
    expect([cart.checkoutCompleted, getNews()]).toEqual([true, undefined])
  })

  test("ends with a payment that fails because the server has given the tickets back", async () => {
    const { answer, cancelled, cart, count, reserve } = openCheckout()
    await reserve()
    cart.setPaymentPending()
    answer("canceledByTimeout")
    void cart.settlePayment({ message: "Canceled" })
    await pass(0)
    expect(cart.purchaseErrorMessage).toContain("Time ran out.")

    await reserve()
    // The server had already released the first reservation, so the new one follows without a
    // cancellation.
    expect([cart.isAwaitingPayment, count(INIT), cancelled]).toEqual([true, 2, []])
  })

  test("a sheet that reports after its purchase has ended changes nothing", async () => {
    const { cart, reserve } = openCheckout()
    await reserve()
    cart.cancelCurrentPurchase()
    const before = getSnapshot(cart)
    cart.setAwaitingPayment({ image: "", label: "4242" })
    cart.setPaymentPending()
    cart.setPaymentError({ message: "Closed" })
    cart.setPaymentCompleted()
    // Reports from a sheet whose purchase is over must leave the cart as it was. Timers aren't
    // part of a snapshot, so they are counted separately.
    expect(getSnapshot(cart)).toEqual(before)
    expect(cart.paymentStatus).toBe("idle")
    expect(jest.getTimerCount()).toBe(0)
  })
})

test("a sign-out waits for a reservation that is on its way, and gives it up", async () => {
  const { cancelled, cart, responders, rootStore } = openCheckout()
  const reservation = heldReply()
  responders[INIT] = reservation.responder
  void cart.purchase(token)
  await pass(0)
  const isOver = jest.fn()
  void rootStore.cartStore.cancelOpenPurchases().then(isOver)
  await pass(Time.SECOND)
  // The promise must stay open while the reservation is unanswered, or the sign-out would go ahead
  // and leave tickets reserved.
  expect(isOver).not.toHaveBeenCalled()
  reservation.send({ data: { cartKey: "late" } })
  await pass(0)
  expect([cancelled, isOver.mock.calls.length]).toEqual([["late"], 1])
})

describe("trying again after a lost status", () => {
  const loseStatus = async () => {
    const checkout = openCheckout()
    checkout.fail()
    void checkout.cart.purchase(token)
    // With each status request failing, the purchase gives up after 10 minutes but keeps the
    // reservation, whose state the next press has to find out.
    await pass(10 * Time.MINUTE)
    expect(checkout.cart.purchaseStatus).toBe("error")
    return checkout
  }

  // The columns are the status found at the next press, the total of reservations, and the
  // cancellations. The first two statuses carry on with the old reservation; initiated is given
  // back first, and a timed-out one is simply replaced.
  test.each([
    ["awaitingPayment", 1, []],
    ["completed", 1, []],
    ["initiated", 2, ["reservation 1"]],
    ["canceledByTimeout", 2, []],
  ])("with a reservation that is %s reserves %i time(s)", async (status, times, cancellations) => {
    const { cart, answer, cancelled, count } = await loseStatus()
    answer(status, { paymentIntentParams })
    void cart.purchase(token)
    await pass(0)
    expect([count(INIT), cancelled]).toEqual([times, cancellations])
  })

  test("doesn't go on with an order that has changed since", async () => {
    const { cart, answer, cancelled, count } = await loseStatus()
    cart.entryCategoryMap.get("standard")!.setQuantity(1)
    answer("awaitingPayment", { paymentIntentParams })
    void cart.purchase(token)
    await pass(0)
    // The old reservation could still be paid, but it is for two tickets and the cart now holds
    // one, so it is given back and reserved anew.
    expect([count(INIT), cancelled]).toEqual([2, ["reservation 1"]])
  })

  test("reserves nothing while the old reservation can't be settled", async () => {
    const { cart, answer, responders, count } = await loseStatus()
    answer("initiated")
    responders[CANCEL] = () => ({ status: 500 })
    void cart.purchase(token)
    await pass(0)
    // The failed cancellation leaves the old tickets taken, so a new reservation would hold them
    // twice.
    expect([count(INIT), cart.purchaseStatus]).toEqual([1, "error"])
  })
})

test("an activity that no longer sells a ticket type breaks no cart", async () => {
  const { cart, addActivity } = openCheckout()
  addActivity([])
  // The chosen tickets keep their sum even though the activity no longer lists their type.
  expect(cart).toMatchObject({ calculatedSum: 20_000, requestedInfoList: [], readyForCheckout: true })
  cart.setSelling()
  expect(cart.initPurchaseDto.payload.requestedTickets).toHaveLength(2)
})

test("no log tells a payment's secrets", async () => {
  const { cart, rootStore, reserve } = openCheckout()
  logActions(rootStore)
  await reserve()
  cart.setPaymentIntentParams(paymentIntentParams)
  cart.setPaymentError({ code: "Failed", message: "Declined" })
  cart.cancelCurrentPurchase()
  const calls = Object.values(crashReporter).flatMap((log) => jest.mocked(log as () => void).mock.calls)
  // Makes sure that something was logged at all; with no calls the next check would pass without
  // proving anything.
  expect(calls.length).toBeGreaterThan(3)
  expect(JSON.stringify(calls)).not.toContain("hush")
})

describe("an organiser's changes to an open cart", () => {
  const ACTIVITY = "get /v3/activities/activity/concert"

  test("reach it at once, and a new sum is told until the next order", async () => {
    const { addActivity, cart, reserve } = openCheckout()
    const release = Date.now() + Time.HOUR
    addActivity([
      ticketTypeDto({ price: 12_000, maxTicketCountPerUser: 1, startDate: release }),
      ticketTypeDto({ ticketTypeKey: "balcony" }),
    ])
    // The new limit of one ticket cuts the two chosen ones down, so the sum is 1 × 12,000. The
    // added balcony type makes two categories.
    expect(cart).toMatchObject({ calculatedSum: 12_000, entryCategoryCount: 2, hasNewSum: true })
    expect(cart.availability).toEqual({ date: new Date(release), status: "pending" })

    addActivity([ticketTypeDto({ price: 12_000 })])
    expect(cart.availability.status).toBe("selling")
    await reserve()
    addActivity([ticketTypeDto({ price: 15_000 })])
    // A reserved order keeps the price it was reserved at. The new price of 15,000 shows only once
    // the purchase is cancelled.
    expect(cart).toMatchObject({ calculatedSum: 12_000, hasNewSum: false })
    cart.cancelCurrentPurchase()
    expect(cart).toMatchObject({ calculatedSum: 15_000, hasNewSum: true })
  })

  test("end an automatic reservation that has nothing left to reserve", () => {
    const { addActivity, cart } = openCheckout(Date.now() + Time.HOUR)
    cart.setWillAutoReserveTickets()
    addActivity([ticketTypeDto({ maxTicketCountPerUser: 0, startDate: Date.now() + Time.HOUR })])
    // A limit of 0 empties the cart, and a planned reservation without tickets must not fire.
    expect(cart).toMatchObject({ hasItems: false, willAutoReserveTicketsAt: undefined })
  })

  test("move an automatic reservation, also those that only a refusal brings to light", async () => {
    const inMinutes = (minutes: number) => new Date(Date.now() + minutes * Time.MINUTE)
    const { addActivity, answer, cart, responders } = openCheckout(inMinutes(5).getTime())
    cart.setWillAutoReserveTickets()
    const earlier = inMinutes(1)
    addActivity([ticketTypeDto({ startDate: earlier.getTime() })])
    expect(cart.willAutoReserveTicketsAt).toEqual(earlier)

    await pass(Time.MINUTE)
    // Counted from the moved clock, this is 4 minutes after the test began, and still ahead when
    // the refusal arrives.
    const later = inMinutes(3)
    const ticketTypes = [ticketTypeDto({ startDate: later.getTime() })]
    // The app hasn't been told of this date. It only learns it by loading the activity after the
    // server has refused the order.
    responders[ACTIVITY] = () => ({ data: activityDto({ ticketTypes }) })
    answer("validationFailed", { error: { code: 102, message: "", metadata: null } })
    cart.setSelling()
    void cart.purchase(token)
    // Math.random isn't fixed here, so 20 s cover the longest possible wait of the first minute; 2
    // s more reach the status question.
    await pass(20 * Time.SECOND)
    await pass(2 * Time.SECOND)
    expect(cart).toMatchObject({ purchaseStatus: "idle", willAutoReserveTicketsAt: later })
  })
})
