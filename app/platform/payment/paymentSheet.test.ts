/*
 * Drives `paymentSheet.confirm` with the provider's functions mocked and checks what the app is
 * told about a payment: paid, unpaid or unknown. A mocked confirmation answers, fails or hangs,
 * and a mocked status lookup settles the cases where the answer alone isn't enough. The queue and
 * the set of unanswered calls behind `confirm` outlive a single test, so a payment left hanging
 * has to be ended before the next test starts.
 */
import {
  confirmPaymentSheetPayment,
  handleURLCallback,
  PaymentIntent,
  retrievePaymentIntent,
} from "@stripe/stripe-react-native"
import { Linking } from "react-native"

import { Time } from "@/utils/Time"

import { paymentSheet } from "./paymentSheet"

const secrets = { customerId: "c", customerEphemeralKey: "e", clientSecret: "s" }
const library = {
  confirm: jest.mocked(confirmPaymentSheetPayment as jest.Mock),
  retrieve: jest.mocked(retrievePaymentIntent as jest.Mock),
}

// Runs after the `afterEach` inside `describe`, which still needs the fake clock to let a hanging
// payment end.
afterEach(() => jest.useRealTimers())

test.each([
  ["succeeds", async () => ({})],
  ["fails", () => Promise.reject(new Error("offline"))],
])("the provider hears of the buyer's return from the bank until the payment %s", async (_, finish) => {
  // Holds whoever listens for links at the moment. The mocked confirmation sends its link while it
  // runs, so the link is heard only if `confirm` subscribes before it calls the library.
  const listeners = new Set<(event: { url: string }) => void>()
  jest.spyOn(Linking, "addEventListener").mockImplementation((_type, listener) => {
    listeners.add(listener)
    return { remove: () => listeners.delete(listener) } as never
  })
  library.confirm.mockImplementation(async () => {
    listeners.forEach((listener) => listener({ url: "app://payment" }))
    return finish()
  })

  // In the second case the rejection passes through `confirm`. It is swallowed here so that the
  // next lines can check that the listener was removed all the same.
  await paymentSheet.confirm(secrets, jest.fn()).catch(() => undefined)
  expect(handleURLCallback).toHaveBeenCalledWith("app://payment")
  expect(listeners.size).toBe(0)
})

describe("a payment", () => {
  /** As both systems report it: what the provider hasn't said is null. */
  const fail = (message: string, details: object = {}) => ({
    error: {
      code: "Failed",
      message,
      localizedMessage: message,
      declineCode: null,
      stripeErrorCode: null,
      type: null,
      ...details,
    },
  })
  const declined = fail("Declined", {
    declineCode: "insufficient_funds",
    stripeErrorCode: "card_declined",
    type: "card_error",
  })
  // Only the code marks a cancellation. There is no card error type, so `confirm` has to recognise
  // it by `code`.
  const cancelled = fail("The payment flow has been canceled", { code: "Canceled" })
  const expired = fail("Expired", { stripeErrorCode: "expired_card", type: "card_error" })
  const offline = fail("No connection")
  const late = fail("Too late", { code: "Timeout" })
  const broken = fail("Try later", { type: "api_error" })
  // This error code alone makes `confirm` look up the payment's status when no earlier call is in
  // doubt.
  const unexpected = fail("Not in this state", {
    stripeErrorCode: "payment_intent_unexpected_state",
    type: "invalid_request_error",
  })
  const found = (status: keyof typeof PaymentIntent.Status) => ({
    paymentIntent: { status: PaymentIntent.Status[status] },
  })

  // Five minutes is exactly the limit for a confirmation, so a hanging call is given up within the
  // wait, while an answered one has long settled. The result joins certainty and text: a card
  // error gives "unpaid: Declined", a lost connection "unknown: No connection".
  const confirm = async () => {
    const confirmation = paymentSheet.confirm(secrets, jest.fn())
    await jest.advanceTimersByTimeAsync(5 * Time.MINUTE)
    const { error } = await confirmation
    if (!error) return "paid"
    return `${error.isUnknown ? "unknown" : "unpaid"}: ${error.localizedMessage}`
  }
  const unanswered = expect.stringMatching(/^unknown: The payment provider didn't answer/)

  // Settles the payment that `hang` left open. `hang` covers only the next call to the library, so
  // a later payment in the same test gets its own answer.
  let endHanging = () => {}
  const hang = (answer: object = {}) =>
    library.confirm.mockReturnValueOnce(new Promise((end) => (endHanging = () => end(answer))))

  beforeEach(() => {
    jest.useFakeTimers()
  })
  // Ending the call takes it out of the unanswered set. Left there, it would put the next test's
  // payment in doubt, and "unpaid: Declined" would become "unknown: Declined". Advancing by 0 lets
  // the promise callbacks run.
  afterEach(async () => {
    endHanging()
    await jest.advanceTimersByTimeAsync(0)
  })

  // Each row gives the library's answer, the status found afterwards and the expected result; a
  // missing answer means that the call hangs. With the unexpected-state error the status decides:
  // "Processing" counts as paid, "Canceled" as unpaid, and "RequiresAction" stays unknown. A
  // failed lookup yields no status, so it stays unknown too.
  test.each([
    ["that goes through", {}, undefined, "paid"],
    ["with a declined card", declined, undefined, "unpaid: Declined"],
    ["with an expired card", expired, undefined, "unpaid: Expired"],
    ["that the buyer cancels", cancelled, undefined, expect.stringMatching(/^unpaid: You cancelled/)],
    ["that loses its connection", offline, undefined, "unknown: No connection"],
    ["that takes too long", late, undefined, "unknown: Too late"],
    ["that meets a fault of the provider", broken, undefined, "unknown: Try later"],
    ["that had gone through before", unexpected, found("Succeeded"), "paid"],
    ["that is on its way to the shop", unexpected, found("Processing"), "paid"],
    ["that the shop has yet to collect", unexpected, found("RequiresCapture"), "paid"],
    ["that still waits for the bank", unexpected, found("RequiresAction"), "unknown: Not in this state"],
    ["that the shop had cancelled", unexpected, found("Canceled"), "unpaid: Not in this state"],
    ["in a state that nobody can tell", unexpected, offline, "unknown: Not in this state"],
    ["without an answer", undefined, undefined, unanswered],
  ])("%s", async (_, answer, state, expected) => {
    if (answer) library.confirm.mockResolvedValue(answer)
    else hang()
    library.retrieve.mockResolvedValue(state)
    // `toEqual` also takes the matchers that stand in some rows for translated texts.
    expect(await confirm()).toEqual(expected)
  })

  // The last two columns count status lookups and reported charges. A late success is checked once
  // and reported only if the status is a paid one; a late error ends the matter without a lookup.
  test.each([
    ["has gone through", {}, "Succeeded", 1, 1],
    ["hasn't, though the library says so", {}, "RequiresPaymentMethod", 1, 0],
    ["has lost its connection", offline, "Succeeded", 0, 0],
  ] as const)("that was given up and %s is told as it is", async (_, answer, state, questions, charges) => {
    hang(answer)
    const onLateCharge = jest.fn()
    void paymentSheet.confirm(secrets, onLateCharge)
    await jest.advanceTimersByTimeAsync(5 * Time.MINUTE)
    // Clears the count only after the payment was given up, so that just the lookups caused by the
    // late answer are counted.
    library.retrieve.mockReset().mockResolvedValue(found(state))
    endHanging()
    await jest.advanceTimersByTimeAsync(0)
    expect(library.retrieve).toHaveBeenCalledTimes(questions)
    expect(onLateCharge).toHaveBeenCalledTimes(charges)
  })

  // Android may answer a payment with what came of the one before, which was given up.
  test.each([
    ["went through, rightly", {}, found("Succeeded"), "paid"],
    ["went through, wrongly", {}, found("RequiresPaymentMethod"), unanswered],
    ["was declined", declined, undefined, "unknown: Declined"],
    ["was cancelled", cancelled, undefined, expect.stringMatching(/^unknown: You cancelled/)],
  ])(
    "after one without an answer, of which the provider says that it %s",
    async (_, answer, state, expected) => {
      // The first payment is given up and stays unanswered, which puts the second in doubt. A
      // success then counts only if the status confirms it: "RequiresPaymentMethod" turns it into
      // a missing answer. A decline or cancellation keeps its text but is marked unknown, without
      // a lookup.
      hang()
      await confirm()
      library.confirm.mockResolvedValue(answer)
      library.retrieve.mockResolvedValue(state)
      expect(await confirm()).toEqual(expected)
    },
  )
})
