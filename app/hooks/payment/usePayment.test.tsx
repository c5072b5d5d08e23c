/*
 * Plays whole payments through `usePayment`, with a real cart, a fake server from the checkout
 * fixture, and Stripe's functions mocked. Two sources tell how a payment went, the library's
 * answer and the order's status on the server, and the tests set them against each other: one
 * late, lost, or contradicting the other. Time is faked, so each wait is passed by hand.
 * `openPayment` brings a cart as far as awaiting its payment; from there a test sets the answers,
 * presses a button through `payment`, lets time pass and reads the cart or the order's news.
 */
import {
  confirmPaymentSheetPayment,
  initPaymentSheet,
  PaymentIntent,
  presentPaymentSheet,
  retrievePaymentIntent,
} from "@stripe/stripe-react-native"
import { act } from "@testing-library/react-native"
import { observer } from "mobx-react-lite"

import { translations } from "@/i18n/translations"
import { openCheckout, paymentIntentParams, STATUS, token } from "@/models/cart/openCheckout.fixture"
import { Time } from "@/utils/Time"
import { logger } from "@/utils/logger/LoggerIndex"
import { showTestScreen } from "@/utils/navigation/showTestScreen"

import { usePayment } from "./usePayment"

/**
 * The image has a line break that must be gone once it is in the cart: the first test expects
 * "aW1hZ2U=".
 */
const visa = { image: "aW1h\nZ2U=", label: "4242" }
const declined = { code: "Failed", message: "Declined", stripeErrorCode: "card_declined", type: "card_error" }
const unexpected = { code: "Failed", message: "No", stripeErrorCode: "payment_intent_unexpected_state" }
/**
 * Without a `stripeErrorCode`, unlike the two above. The payment may have been made all the same,
 * so the tests let the server's status decide.
 */
const unanswered = { code: "Failed", message: "Offline" }

const library = {
  init: jest.mocked(initPaymentSheet as jest.Mock),
  present: jest.mocked(presentPaymentSheet as jest.Mock),
  confirm: jest.mocked(confirmPaymentSheetPayment as jest.Mock),
  retrieve: jest.mocked(retrievePaymentIntent as jest.Mock),
}
/** In steps, as each answer starts the next timer. */
const pass = async (time = 0) => {
  // The first round advances by nothing and each later one by a second: `pass(4 * Time.SECOND)`
  // makes five rounds and moves the clock by four seconds. A part of a second at the end is left
  // out.
  for (let passed = 0; passed <= time; passed += Time.SECOND)
    await act(() => jest.advanceTimersByTimeAsync(passed ? Time.SECOND : 0))
  // Each step of a flow may take a turn of its own.
  for (let turn = 0; turn < 10; turn++) await act(() => jest.advanceTimersByTimeAsync(0))
}

/** A cart that awaits its payment, on a screen that takes it. */
const openPayment = async (paymentIntentClientSecret = "pi_hush") => {
  const checkout = openCheckout()
  const payment = {} as ReturnType<typeof usePayment>
  const Payment = observer(() => {
    // Each render copies the hook's latest functions into the same object, so a test can take
    // `payment` out once and still call the current ones.
    Object.assign(payment, usePayment(checkout.cart))
    return null
  })
  const screen = showTestScreen(() => <Payment />)

  const reserve = async () => {
    const params = { ...paymentIntentParams, paymentIntentClientSecret }
    checkout.answer("awaitingPayment", { paymentIntentParams: params })
    // Not awaited, because the clock has to be moved while the purchase runs.
    void checkout.cart.purchase(token)
    await pass(4 * Time.SECOND)
  }
  // Also handed back, so that a test can begin a second purchase with the same cart.
  await reserve()
  return { ...checkout, ...screen, payment, reserve }
}

beforeEach(() => {
  jest.useFakeTimers()
  jest.spyOn(console, "warn").mockImplementation()
  library.init.mockReset().mockResolvedValue({ paymentOption: visa })
  // Has no answer of its own: a test that opens the sheet must give one.
  library.present.mockReset()
  library.confirm.mockReset().mockResolvedValue({})
  library.retrieve.mockReset().mockResolvedValue({})
})
afterEach(() => {
  jest.useRealTimers()
  jest.restoreAllMocks()
})

test("prepares the sheet once for each payment, and tells no log its secrets", async () => {
  const log = jest.spyOn(logger, "log")
  const { cart } = await openPayment()
  await pass(Time.MINUTE)
  // A whole minute on the screen brings no second preparation.
  expect(library.init).toHaveBeenCalledTimes(1)
  expect(library.init.mock.calls[0][0]).toMatchObject({
    customerEphemeralKeySecret: "ek_hush",
    paymentIntentClientSecret: "pi_hush",
    customFlow: true,
  })
  expect(cart.paymentState).toMatchObject({ paymentSheetReady: true, paymentMethod: { image: "aW1hZ2U=" } })
  expect(log).toHaveBeenCalledWith("Initializing payment sheet", expect.anything())
  // Both secrets contain "hush", so one search through everything logged finds either.
  expect(JSON.stringify(log.mock.calls)).not.toContain("hush")
})

test("a sheet that couldn't be prepared is prepared again when it is asked for", async () => {
  // Only the first preparation fails. The next gets the answer from `beforeEach`.
  library.init.mockResolvedValueOnce({ error: unanswered })
  const { cart, payment } = await openPayment()
  // Counts as ready in spite of the failure, so that the buyer can press the button which tries
  // again.
  expect([cart.paymentErrorMessage, cart.paymentState.paymentSheetReady]).toEqual(["Offline", true])
  library.present.mockResolvedValue({ paymentOption: { ...visa, label: "1111" } })
  await act(payment.choosePaymentOption)
  expect(cart.paymentState.paymentMethod?.label).toBe("1111")
})

test("a typed card stays on the return to the screen, unless another checkout has used the sheet", async () => {
  const { cart, cover, payment, uncover } = await openPayment()
  library.present.mockResolvedValue({ paymentOption: { ...visa, label: "1111" } })
  await act(payment.choosePaymentOption)
  cover()
  uncover()
  await pass()
  // "1111" is the typed card. A new preparation would have brought back "4242" and a second call.
  expect([cart.paymentState.paymentMethod?.label, library.init.mock.calls.length]).toEqual(["1111", 1])

  cover()
  // This checkout prepares the same library for its own payment, so the sheet no longer belongs to
  // the first one.
  await openPayment("pi_other")
  const end = jest.fn()
  // Keeps the new preparation open, to show the state in between: the old card is gone before the
  // new answer is there.
  library.init.mockImplementation(() => new Promise((resolve) => end.mockImplementation(resolve)))
  uncover()
  await pass()
  expect(cart.paymentState).toMatchObject({ paymentSheetReady: false, paymentMethod: undefined })
  end({ paymentOption: visa })
  await pass()
  expect(cart.paymentState.paymentMethod?.label).toBe("4242")
})

test("closing the sheet without a choice is no error", async () => {
  const { cart, payment } = await openPayment()
  library.present.mockResolvedValue({ error: { code: "Canceled", message: "Closed" } })
  await act(payment.choosePaymentOption)
  expect([cart.paymentStatus, cart.paymentState.paymentMethod]).toEqual(["idle", undefined])
})

test("a preparation that ends after its purchase leaves the next one alone", async () => {
  const ends: ((result: object) => void)[] = []
  // Collects one resolver for each preparation, so the test can end them one by one: `ends[0]`
  // belongs to the cancelled purchase, `ends[1]` to the next.
  library.init.mockImplementation(() => new Promise((resolve) => ends.push(resolve)))
  const { cart, reserve } = await openPayment()
  await act(async () => cart.cancelCurrentPurchase())
  await reserve()
  await act(async () => ends[0]!({ paymentOption: visa }))
  expect(cart.paymentState.paymentSheetReady).toBe(false)
  await act(async () => ends[1]!({}))
  expect(cart.paymentState.paymentSheetReady).toBe(true)
})

// The columns are the library's answer, the server's status, the provider's status for the
// payment, and whether the cart ends up bought. With "unexpected" the provider decides:
// "Succeeded" means bought although the server still says "awaitingPayment", and "Canceled" means
// not.
test.each([
  ["that goes through", {}, "awaitingPayment", undefined, true],
  ["that is declined", { error: declined }, "awaitingPayment", undefined, false],
  ["whose answer got lost", { error: unanswered }, "completed", undefined, true],
  ["that had been made before", { error: unexpected }, "awaitingPayment", "Succeeded", true],
  ["that has been cancelled", { error: unexpected }, "awaitingPayment", "Canceled", false],
] as const)("a payment %s", async (_, result, cartStatus, intentStatus, isBought) => {
  const { answer, cart, payment } = await openPayment()
  library.confirm.mockResolvedValue(result)
  library.retrieve.mockResolvedValue({
    paymentIntent: { status: intentStatus && PaymentIntent.Status[intentStatus] },
  })
  answer(cartStatus)
  // Pressed twice within one turn, yet the library may be asked to confirm only once.
  await act(async () => void (payment.confirmPayment(), payment.confirmPayment()))
  await pass()
  expect([cart.checkoutCompleted, library.confirm.mock.calls.length]).toEqual([isBought, 1])
  if (isBought) return

  expect(cart.paymentErrorMessage).toBe(result.error?.message)
  // A failed payment must leave the cart able to pay: the same button succeeds as soon as the
  // library does.
  library.confirm.mockResolvedValue({})
  await act(payment.confirmPayment)
  expect(cart.checkoutCompleted).toBe(true)
})

test("an offline buyer hears of the failure, and goes on with the same payment", async () => {
  const { cart, fail, payment, count } = await openPayment()
  library.confirm.mockResolvedValueOnce({ error: unanswered })
  fail()
  const asked = count(STATUS)
  void payment.confirmPayment()
  await pass()
  expect([cart.paymentErrorMessage, cart.purchaseStatus]).toEqual(["Offline", "done"])
  // The failed confirmation alone makes the app ask the server, exactly once so far.
  expect(count(STATUS)).toBe(asked + 1)
  void payment.confirmPayment()
  await pass()
  // One preparation in all: the second attempt uses the sheet that was there.
  expect([cart.checkoutCompleted, library.init.mock.calls.length]).toEqual([true, 1])
})

test("a buyer who returns to a declined payment still reads so, until they try again", async () => {
  const { cart, cover, payment, uncover } = await openPayment()
  library.confirm.mockResolvedValueOnce({ error: declined })
  void payment.confirmPayment()
  await pass()
  cover()
  // Takes the sheet away, so the return has to prepare it anew. That must not wipe out the message
  // about the declined card.
  await openPayment("pi_other")
  uncover()
  await pass()
  expect(cart.paymentErrorMessage).toBe(declined.message)
  void payment.confirmPayment()
  await pass()
  expect([cart.paymentErrorMessage, cart.checkoutCompleted]).toEqual([undefined, true])
})

test("a buyer whose payment the server can't tell of at first hears as soon as it can", async () => {
  const { answer, cart, fail, payment } = await openPayment()
  library.confirm.mockResolvedValueOnce({ error: unanswered })
  fail()
  void payment.confirmPayment()
  await pass()
  expect(cart.paymentErrorMessage).toBe("Offline")
  answer("completed")
  // Nobody presses anything here: the cart finds out by itself within five seconds.
  await pass(5 * Time.SECOND)
  expect(cart.checkoutCompleted).toBe(true)
})

test("a payment that goes through after the server called it unpaid isn't cancelled", async () => {
  const { answer, cancelled, cart, getNews, payment } = await openPayment()
  library.confirm.mockResolvedValueOnce({ error: unanswered })
  answer("awaitingPayment")
  void payment.confirmPayment()
  await pass()
  expect(cart.paymentErrorMessage).toBe("Offline")
  // The server changes its mind before the buyer leaves. "awaitingPayment" was true when asked and
  // no longer is, so a cancellation based on it would end a paid order.
  answer("completed")
  act(() => cart.cancelCurrentPurchase())
  await pass()
  expect([cancelled, getNews()]).toEqual([[], "completed"])
})

test("a payment whose confirmation breaks down may have gone through", async () => {
  const { answer, cancelled, cart, getNews, payment } = await openPayment()
  // The call throws instead of returning an error. That says nothing about the money, so leaving
  // must not cancel the reservation.
  library.confirm.mockRejectedValueOnce(new Error("The library has crashed"))
  void payment.confirmPayment()
  await pass()
  act(() => cart.cancelCurrentPurchase())
  await pass(10 * Time.SECOND)
  answer("completed")
  await pass(5 * Time.SECOND)
  expect([cancelled, getNews()]).toEqual([[], "completed"])
})

test("a buyer who breaks off the payment reads so in the app's language, unless the server says it went through", async () => {
  const { answer, cart, count, payment } = await openPayment()
  // `restoreAllMocks` puts the locale back after the test.
  jest.replaceProperty(translations, "locale", "sv")
  const report = jest.spyOn(logger, "error")
  library.confirm.mockResolvedValue({ error: { code: "Canceled", message: "The flow has been canceled" } })
  const asked = count(STATUS)
  void payment.confirmPayment()
  await pass()
  // The library's own message is English, and the buyer must read the Swedish one. Even a payment
  // broken off is checked with the server once.
  expect([cart.paymentErrorMessage, count(STATUS)]).toEqual([expect.stringMatching(/^Du avbröt/), asked + 1])
  expect(report).not.toHaveBeenCalled()

  answer("completed")
  // The library still answers "Canceled", but the server now says "completed", and the server
  // wins.
  void payment.confirmPayment()
  await pass()
  expect(cart.checkoutCompleted).toBe(true)
})

describe("a payment that the provider never answers", () => {
  const hang = () => {
    let end = (_result: object) => {}
    // Only the next confirmation hangs; later ones get the answer from `beforeEach`. The returned
    // function reads `end` when called, and so ends this very call.
    library.confirm.mockReturnValueOnce(new Promise((resolve) => (end = resolve)))
    return (result: object) => act(async () => end(result))
  }

  /** Its buyer leaves, and then the server ends the order. */
  const leaveUnanswered = async (status: string) => {
    const checkout = await openPayment()
    const end = hang()
    void checkout.payment.confirmPayment()
    act(() => checkout.cart.cancelCurrentPurchase())
    checkout.answer(status)
    return { ...checkout, end }
  }

  test("in time doesn't pay for the next purchase when it goes through after all, and is told", async () => {
    // The first payment is still open when the same cart reserves again. Its late success must
    // count for the old order, which gets the news "unclear", and leave the new one awaiting its
    // payment.
    const { cart, end, getNews, reserve } = await leaveUnanswered("canceledByTimeout")
    await pass(35 * Time.SECOND)
    await reserve()
    await end({})
    expect([cart.isAwaitingPayment, cart.checkoutCompleted, getNews()]).toEqual([true, false, "unclear"])
  })

  // The columns are the library's late answer, how the server ended the order, and the news. A
  // charge for an order that was cancelled is "unclear", not "completed".
  test.each([
    ["declined", { error: declined }, "canceledByTimeout", "failed"],
    ["unanswered", { error: unanswered }, "canceledByTimeout", "unclear"],
    ["charged", {}, "canceledByUser", "unclear"],
  ])("before the server ends it is told once it is known to be %s", async (_, result, status, news) => {
    const { cart, end, getNews } = await leaveUnanswered(status)
    // Twenty seconds are too few for the app to give up on the answer; after 35, as in the tests
    // around this one, it has.
    await pass(20 * Time.SECOND)
    expect([getNews(), cart.isOrderedElsewhere]).toEqual([undefined, true])
    await end(result)
    await pass()
    expect(getNews()).toBe(news)
  })

  test("isn't told again when it goes through after its buyer has read whom to ask", async () => {
    const { end, getNews, rootStore } = await leaveUnanswered("canceledByTimeout")
    await pass(35 * Time.SECOND)
    expect(getNews()).toBe("unclear")
    // Hearing the news clears it, and the late success must not bring it back.
    act(() => rootStore.cartStore.orderWithNews?.hear())
    await end({})
    await pass()
    expect(getNews()).toBeUndefined()
  })

  test.each([
    ["declined", { error: declined }, undefined, /^Time ran out/],
    ["charged", {}, "unclear", undefined],
  ])(
    "keeps its buyer in the checkout for half a minute, or until it is known to be %s",
    async (_, result, news, message) => {
      const { answer, cart, getNews, payment } = await openPayment()
      // The payment starts late: 4 seconds in `reserve`, 270 here and 35 below make 309. The
      // server has ended the order by then, but the buyer sees no message while the answer may
      // still come.
      await pass(270 * Time.SECOND)
      const end = hang()
      void payment.confirmPayment()
      answer("canceledByTimeout")
      await pass(35 * Time.SECOND)
      expect([cart.purchaseErrorMessage, cart.paymentStatus]).toEqual([undefined, "pending"])
      await end(result)
      await pass()
      expect([getNews(), cart.purchaseErrorMessage]).toEqual([
        news,
        message && expect.stringMatching(message),
      ])
    },
  )

  test("ends once the time to pay is over, as the server has it", async () => {
    const { cancelled, cart, payment } = await openPayment()
    const end = hang()
    void payment.confirmPayment()
    // With the 4 seconds of `reserve`, 244 have passed here and 364 after the next step. The time
    // to pay runs out in between, and only then is the reservation cancelled.
    await pass(4 * Time.MINUTE)
    expect([cart.paymentStatus, cancelled]).toEqual(["pending", []])
    await pass(2 * Time.MINUTE)
    expect([cart.purchaseErrorMessage, cancelled]).toEqual([
      expect.stringMatching(/^Time ran out/),
      ["reservation 1"],
    ])
    // A success after the end must not complete a cart whose reservation is gone.
    await end({})
    expect(cart.checkoutCompleted).toBe(false)
  })

  test.each([
    ["awaitingPayment", "failed"],
    ["completed", "completed"],
  ])("and is %s keeps its buyer neither from the next payment nor from the news", async (status, news) => {
    // Two checkouts share one library. The first is left with its confirmation open, and the
    // second has to get by in spite of it.
    const first = await openPayment()
    const end = hang()
    void first.payment.confirmPayment()
    first.cart.cancelCurrentPurchase()
    first.answer(status)

    const { cart, payment } = await openPayment("pi_next")
    const press = async () => {
      void payment.confirmPayment()
      await pass()
    }
    // The second cart isn't ready after its usual 4 seconds, as it is in the other tests, but 20
    // seconds later it is.
    expect(cart.paymentState.paymentSheetReady).toBe(false)
    await pass(20 * Time.SECOND)
    expect(cart.paymentState.paymentMethod?.label).toBe("4242")
    await pass(35 * Time.SECOND)
    expect(first.getNews()).toBe(news)

    // Android may answer the later call with what came of the earlier one.
    library.retrieve.mockResolvedValue({
      paymentIntent: { status: PaymentIntent.Status.RequiresPaymentMethod },
    })
    // The library reports success here, as only the first confirmation hung. The provider's status
    // says that no payment was made, so the cart must not believe it.
    await press()
    expect([cart.checkoutCompleted, cart.paymentErrorMessage]).toEqual([
      false,
      expect.stringContaining("didn't answer"),
    ])

    // iOS forgets the next payment when the earlier one goes through.
    await end({})
    await press()
    // One of the two confirmations is the first checkout's, so both presses together made only
    // one. The third preparation readies the sheet again, and the next press pays.
    expect([library.init.mock.calls.length, library.confirm.mock.calls.length]).toEqual([3, 2])
    await press()
    expect(cart.checkoutCompleted).toBe(true)
  })
})

test("a preparation that never ends is told, and can be tried again", async () => {
  // Only the first preparation hangs, so that trying again can succeed.
  library.init.mockReturnValueOnce(new Promise(() => {}))
  const { cart, payment } = await openPayment()
  await pass(30 * Time.SECOND)
  expect([cart.paymentErrorMessage, cart.paymentState.paymentSheetReady]).toEqual([
    expect.stringContaining("didn't answer"),
    true,
  ])
  library.present.mockResolvedValue({ paymentOption: visa })
  // The button prepares the sheet before it opens it, and the old message goes away with the
  // success.
  await act(payment.choosePaymentOption)
  expect([cart.paymentErrorMessage, cart.paymentState.paymentMethod?.label]).toEqual([undefined, "4242"])
})
