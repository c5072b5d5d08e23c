/** @jest-environment node */
import { useTestClient } from "../useTestClient"

/**
 * The object is empty until the hook inside `useTestClient` has run, so its functions can be
 * called in hooks and tests but not while this module loads.
 */
const backend = useTestClient()
let ada: Record<string, string>
let otto: Record<string, string>

// Hooks of this kind run in the order they were registered, so the backend is already up here. The
// tokens are fetched once and used after every reset, so a reset has to leave them valid.
beforeAll(async () => {
  ada = await backend.signIn("ada@kivo.test")
  otto = await backend.signIn("otto@kivo.test")
})
// A ticket bought, scanned or transferred in one test must not count in the next. With a
// processing time of 0 a test can ask for the status right after its order.
beforeEach(async () => {
  await backend.call("POST", "/control/reset")
  await backend.call("PATCH", "/control/purchases", { processingMs: 0 })
})

/**
 * Ada is the caller unless a test says otherwise. Passing `{}` sends no token at all, as the
 * default steps in for `undefined` alone.
 */
const call = (method: string, path: string, body?: unknown, headers: Record<string, string> = ada) =>
  backend.call(method, `/student-app${path}`, body, headers)

const ticket = (ticketTypeKey: string, more = {}) => ({
  ticketTypeKey,
  discount: null,
  requestedInfoAnswers: [] as unknown[],
  ...more,
})

/**
 * The sum is given by the test and not worked out here, so that a test can also send a wrong one.
 * A free order goes out with no currency.
 */
const order = (
  activityKey: string,
  calculatedSum: number,
  requestedTickets: unknown[],
  headers: Record<string, string> = ada,
) => {
  const currency = calculatedSum === 0 ? null : "SEK"
  const payload = { calculatedSum, currency, activityKey, requestedTickets }
  return call("POST", "/v3/purchase/init", { type: "ticket", payload }, headers)
}

const status = async ({ body }: { body: { cartKey: string } }, headers = ada) =>
  (await call("POST", "/v3/purchase/status", { cartKey: body.cartKey, type: "ticket" }, headers)).body

/**
 * The client secret comes from the status, so the purchase must be waiting for payment. `more` is
 * spread last and can replace the outcome or the card.
 */
const pay = async (purchase: { body: { cartKey: string } }, more = {}, headers = ada) => {
  const { paymentIntentParams } = await status(purchase, headers)
  return backend.call("POST", "/payment-provider/confirm", {
    clientSecret: paymentIntentParams.paymentIntentClientSecret,
    outcome: "succeed",
    card: { brand: "visa", last4: "1881", save: true },
    ...more,
  })
}

/**
 * Reads the last ticket type of the activity, whichever that is.
 */
const available = async (activityKey: string) =>
  (await call("GET", `/v3/activities/activity/${activityKey}`)).body.ticketTypes.at(-1).availableTicketCount

const unionDiscount = {
  discount: 4000,
  discountType: "fixed",
  membershipTypeDiscountKey: "13cd7954-ada6-4cee-990f-0914c0652dde-4000-fixed",
  discountCodeKey: null,
  discountCode: null,
}

test("two buyers can't both get the last ticket, and a reservation that runs out gives it back", async () => {
  // With one ticket left, the two orders below compete for the same place.
  await backend.call("PATCH", "/control/ticket-types/spex-balcony", { available: 1 })
  const attempts = await Promise.all(
    [ada, otto].map((buyer) => order("spex-premiere", 14000, [ticket("spex-balcony")], buyer)),
  )
  // Either buyer may win, so the statuses are sorted before they are compared.
  expect(attempts.map((reply) => reply.status).toSorted()).toEqual([200, 400])
  expect(attempts.find((reply) => reply.status === 400)?.body.error).toMatchObject({
    code: 100,
    metadata: { ticketTypeKey: "spex-balcony" },
  })

  // `Promise.all` keeps the order of its input, so the first reply is Ada's even if Otto's came
  // back earlier.
  const isAda = attempts[0]!.status === 200
  const [winner, loser] = isAda ? [ada, otto] : [otto, ada]
  const reserved = attempts.find((reply) => reply.status === 200)!
  // The payment parameters are split off so that the rest can be compared exactly, and are kept
  // for the late payment below.
  const { paymentIntentParams, ...waiting } = await status(reserved, winner)
  expect(waiting).toEqual({ status: "awaitingPayment", error: null })

  await backend.call("POST", "/control/purchases/expire")
  expect((await status(reserved, winner)).status).toBe("canceledByTimeout")
  // The secret was handed out while the reservation still stood. Were it accepted now, the buyer
  // would pay for a place that is on sale again.
  const late = await backend.call("POST", "/payment-provider/confirm", {
    clientSecret: paymentIntentParams.paymentIntentClientSecret,
    outcome: "succeed",
    card: { brand: "visa", last4: "1881", save: false },
  })
  expect([late.status, late.body.error.code]).toEqual([402, "payment_intent_unexpected_state"])
  expect((await order("spex-premiere", 14000, [ticket("spex-balcony")], loser)).status).toBe(200)
})

test("a declined payment can be tried again, and buys once", async () => {
  // The sample data may already hold tickets of Ada's, so the test compares with this count. Two
  // balcony tickets at 14000 make the 28000 of the order.
  const before = await call("GET", "/v4/tickets")
  const purchase = await order("spex-premiere", 28000, [ticket("spex-balcony"), ticket("spex-balcony")])
  expect((await pay(purchase, { outcome: "fail" })).body.error.code).toBe("card_declined")

  const { paymentIntentParams } = await status(purchase)
  const again = {
    clientSecret: paymentIntentParams.paymentIntentClientSecret,
    outcome: "succeed",
    card: { brand: "visa", last4: "1881", save: true },
  }
  // Both confirmations carry the same secret and run at once. The list must then grow by 2 and not
  // by 4, and the card must be saved once.
  await Promise.all([1, 2].map(() => backend.call("POST", "/payment-provider/confirm", again)))
  expect(await status(purchase)).toMatchObject({ status: "completed" })
  expect((await call("GET", "/v4/tickets")).body).toHaveLength(before.body.length + 2)
  const cards = (await call("GET", "/v3/stripe/cards")).body
  expect(cards.map(({ last4 }: { last4: string }) => last4)).toEqual(["1881", "4242", "4444"])
})

const codeDiscount = {
  discount: 5000,
  discountType: "fixed",
  membershipTypeDiscountKey: null,
  discountCodeKey: "code-quay",
  discountCode: "kajen",
}

// The full price is 12000. The union's 4000 off gives 8000 and the code's 5000 off gives 7000,
// while 7999 misses the member's price by one. A member who sends the full price with no discount
// is refused too.
test.each([
  ["the member's price", 8000, unionDiscount, "awaitingPayment"],
  ["a better code", 7000, codeDiscount, "awaitingPayment"],
  ["the full price for a member", 12000, null, "validationFailed"],
  ["a sum that is too low", 7999, unionDiscount, "validationFailed"],
  [
    "someone else's discount",
    0,
    { ...unionDiscount, discount: 100, membershipTypeDiscountKey: "quay-crew-100-percentage" },
    "validationFailed",
  ],
])("an order at %s", async (_case, sum, discount, expected) => {
  const purchase = await order("club-night", sum, [ticket("club-night-entrance", { discount })])
  // A wrong price doesn't show in the reply to the order, which still gives a cart key. The
  // refusal is found by asking for the status.
  expect((await status(purchase)).status).toBe(expected)
})

test("answers cost what the shop says, not what the buyer says", async () => {
  const question = { id: "hackathon-shirt", index: 1, question: "I want the T-shirt", type: "CHECKBOX" }
  const food = {
    id: "hackathon-allergies",
    index: 0,
    question: "What don't you eat?",
    type: "FREE_TEXT",
    isRequired: true,
    answer: "Nuts",
  }
  // The buyer's own claim about the price of the shirt is a parameter, so the test can send a
  // false one.
  const withShirt = (priceIncrement: number) => [{ ...question, priceIncrement, isChecked: true }, food]
  const buy = async (sum: number, requestedInfoAnswers: unknown[]) =>
    (await status(await order("hackathon", sum, [ticket("hackathon-seat", { requestedInfoAnswers })]))).status

  // The first order claims a free shirt, and its sum of 0 agrees with that claim, yet it fails.
  // The second leaves out the required answer about food. The third pays 9900 for the shirt on top
  // of a free seat.
  expect(await buy(0, withShirt(0))).toBe("validationFailed")
  expect(await buy(0, [])).toBe("validationFailed")
  expect(await buy(9900, withShirt(9900))).toBe("awaitingPayment")
})

test.each([
  [102, "formula-reveal", "formula-floor", 2000, 1],
  [103, "case-evening", "case-place", 0, 1],
  [101, "club-night", "club-night-entrance", 24000, 3],
])("code %i tells which ticket type can't be had", async (code, activityKey, ticketTypeKey, sum, count) => {
  // One ticket object fills the whole array, which does no harm as the order is turned into JSON.
  // Here the refusal comes in the reply to the order itself, not later in the status.
  const { body } = await order(activityKey, sum, Array(count).fill(ticket(ticketTypeKey)))
  expect(body.error).toMatchObject({ code, metadata: { ticketTypeKey } })
})

test("only the host's people and the activity's own sessions scan, and each ticket lets in once", async () => {
  const scan = (headers: Record<string, string>, key = "ticket-ada-club-1", activityKey = "club-night") =>
    call("PUT", `/v3/activities/${activityKey}/consume-ticket`, { ticketPurchaseKey: key }, headers)
  const session = { "x-scan-session-id": "sample-door-session" }

  // Ada holds the ticket but may not scan it, and neither may a caller without a token. The door
  // session belongs to the club night, so it is refused at the choir concert.
  expect((await scan(ada)).status).toBe(401)
  expect((await scan({})).status).toBe(401)
  expect((await scan(session, "ticket-ada-choir", "choir-concert")).status).toBe(401)
  // Otto may scan here, so these two fail because of the ticket: one is for another activity, the
  // other doesn't exist. None of the refused scans may use up a ticket, or the next step would
  // fail.
  expect((await scan(otto, "ticket-ada-choir")).body.error.code).toBe(1)
  expect((await scan(otto, "nothing")).body.error.code).toBe(0)

  expect((await scan(session)).body).toMatchObject({
    status: "successfullyConsumed",
    ticketHolder: { name: "Ada Lindqvist", type: "user" },
  })
  // The session scanned the ticket and Otto is told so, as a scan counts for whoever comes next.
  // After the undo the same ticket lets its holder in again.
  expect((await scan(otto)).body.status).toBe("alreadyConsumed")
  const undo = "/v3/activities/club-night/undo-consume-ticket"
  await call("PUT", undo, { ticketPurchaseKey: "ticket-ada-club-1" }, session)
  expect((await scan(otto)).body.status).toBe("successfullyConsumed")
})

test("a transferred ticket changes hands, and its old code opens no door", async () => {
  const transfer = (email: string, key = "ticket-ada-club-2") =>
    call("POST", `/v3/tickets/${key}/transfer`, { email })
  expect((await transfer("nobody@kivo.test")).body.error.code).toBe(0)
  // This ticket was bought with a member's discount that Freja has no right to, so it stays with
  // Ada. The other one passes.
  expect((await transfer("freja@kivo.test", "ticket-ada-club-1")).body.error).toMatchObject({
    code: 3,
    metadata: { membershipTypeName: "Fyrisvalla Studentkår" },
  })

  // The old ticket stops counting as taken and the new one starts, so the number left must not
  // move.
  const before = await available("club-night")
  expect((await transfer("freja@kivo.test")).status).toBe(200)
  expect((await transfer("otto@kivo.test")).status).toBe(400)
  expect(await available("club-night")).toBe(before)

  const freja = await backend.signIn("freja@kivo.test")
  const [received] = (await call("GET", "/v4/tickets", undefined, freja)).body
  const scan = async (ticketPurchaseKey: string) =>
    (await call("PUT", "/v3/activities/club-night/consume-ticket", { ticketPurchaseKey }, otto)).body.status
  // The old code is scanned first and must not use up the ticket that Freja received.
  expect(await scan("ticket-ada-club-2")).toBe("transferred")
  expect(await scan(received.ticketKey)).toBe("successfullyConsumed")
})

test("a ticket sent by email opens the door with the code in the mail", async () => {
  const recipient = { firstName: "Mo", lastName: "Ek", email: "mo@friends.example", foodPreferences: null }
  const path = "/v3/tickets/ticket/ticket-ada-club-1/email-transfer"
  // The same ticket couldn't go to Freja's account above, but a transfer by email makes no check
  // of memberships.
  expect((await call("POST", path, recipient)).status).toBe(200)
  const [mail] = (await backend.call("GET", "/control/mails")).body
  // The backend of the test runs on whatever port was free, so just the path of the link is used.
  expect((await backend.call("GET", new URL(mail.link).pathname)).body).toContain(mail.ticketKey)

  const scan = async (ticketPurchaseKey: string) =>
    (await call("PUT", "/v3/activities/club-night/consume-ticket", { ticketPurchaseKey }, otto)).body
  expect((await scan("ticket-ada-club-1")).status).toBe("emailTransferred")
  expect(await scan(mail.ticketKey)).toMatchObject({
    status: "successfullyConsumed",
    ticketHolder: { name: "Mo Ek", email: "mo@friends.example", type: "email" },
  })
})
