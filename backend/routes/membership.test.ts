/** @jest-environment node */
import { useTestClient } from "../useTestClient"

const backend = useTestClient()
let ada: Record<string, string>

// Signs in once for the whole file, so the tests rely on the token still being accepted after each
// reset.
beforeAll(async () => {
  ada = await backend.signIn("ada@kivo.test")
})
beforeEach(async () => {
  await backend.call("POST", "/control/reset")
  // Comes after the reset, which would undo it. With no processing time, `buy` can ask for the
  // outcome right away.
  await backend.call("PATCH", "/control/purchases", { processingMs: 0 })
})

/**
 * The default is read at each call, so it finds the headers that `beforeAll` has filled in by
 * then.
 */
const call = (method: string, path: string, body?: unknown, headers = ada) =>
  backend.call(method, `/student-app${path}`, body, headers)
const typeOf = async (key: string) => (await call("GET", `/v4/membership-types/${key}`)).body

/**
 * The question about the voice comes first; the tests below leave it out with `slice(1)` or
 * replace it.
 */
const answers = [
  {
    type: "multichoice",
    membershipMultichoiceQuestionKey: "choir-voice",
    membershipMultichoiceOptionKey: "choir-voice-1",
  },
  { type: "freetext", membershipFreetextQuestionKey: "choir-experience", answer: "In the shower" },
  { type: "checkbox", membershipCheckboxQuestionKey: "choir-rehearsals", isChecked: true },
]
const requestedPeriods = [{ membershipPeriodKey: "choir-this-term", discount: null }]
/**
 * Has to equal the price that the backend works out for the period above, or the application is
 * refused.
 */
const sum = { calculatedSum: 40000, currency: "SEK" }

/**
 * Starts a purchase and returns its status. A refused order shows up there as "validationFailed".
 * The payload is spread last, so it can bring answers of its own.
 */
const buy = async (membershipTypeKey: string, payload: Record<string, unknown>) => {
  const order = { type: "membership", payload: { membershipTypeKey, answers: [], ...payload } }
  const { body } = await call("POST", "/v3/purchase/init", order)
  return (await call("POST", "/v3/purchase/status", { cartKey: body.cartKey, type: "membership" })).body
}

test("a student applies, is asked for more, is accepted, and becomes a member by paying", async () => {
  const apply = (body: unknown) => call("POST", "/v4/membership-types/choir-singer/applications", body)
  // One answer is missing, so this is refused. It must not be stored either, or the next attempt
  // would fail because of an application that exists already.
  expect((await apply({ ...sum, requestedPeriods, answers: answers.slice(1) })).status).toBe(400)
  const { body } = await apply({ ...sum, requestedPeriods, answers })
  const membershipApplicationKey = body.membershipApplicationKey as string
  const order = { ...sum, requestedPeriods, membershipApplicationKey }
  // The application is still pending, so its price can't be paid yet. The same order goes through
  // further down, after the review.
  expect((await buy("choir-singer", order)).status).toBe("validationFailed")

  // Plays the reviewer through the control routes; `more` adds the fields that just one status
  // needs.
  const review = (status: string, more = {}) =>
    backend.call("POST", "/control/memberships/review", {
      email: "ada@kivo.test",
      membershipTypeKey: "choir-singer",
      status,
      ...more,
    })
  await review("needs_more_info", { needsMoreInfoReason: "answers", note: "Alto? Really?" })
  const application = `/v4/membership-types/applications/${membershipApplicationKey}`
  // Changes the voice from 1 to 2 and sends the other answers along, since the route replaces the
  // whole list.
  const corrected = [{ ...answers[0], membershipMultichoiceOptionKey: "choir-voice-2" }, ...answers.slice(1)]
  await call("PUT", `${application}/upsert-answers`, { answers: corrected })
  await call("PUT", `${application}/request-review`)
  const asked = await typeOf("choir-singer")
  expect(asked.questions[0].previousAnswer).toBe("choir-voice-2")
  // The second "pending_review" is from `request-review`; sending corrected answers adds no
  // update.
  expect(asked.application.statusUpdates.map(({ status }: { status: string }) => status)).toEqual([
    "pending_review",
    "needs_more_info",
    "pending_review",
  ])

  await review("awaiting_completion")
  const { status, paymentIntentParams } = await buy("choir-singer", order)
  expect(status).toBe("awaitingPayment")
  // The client secret ties the payment to the purchase that `buy` has just started.
  await backend.call("POST", "/payment-provider/confirm", {
    clientSecret: paymentIntentParams.paymentIntentClientSecret,
    outcome: "succeed",
    card: { cardKey: "card-visa" },
  })
  // Once paid, the application is gone from the type and the membership stands in its place.
  expect(await typeOf("choir-singer")).toMatchObject({
    application: null,
    memberDetails: { status: "active" },
    userMembershipPeriods: [{ membershipPeriodKey: "choir-this-term" }],
  })
})

test("an invitation is for one person, at the promised price", async () => {
  const claim = async (key: string) =>
    (await call("PUT", `/v4/membership-types/invites/${key}/claim`)).body.status
  // The first invitation belongs to somebody else, so claiming it is answered with a status and
  // not with an error.
  expect(await claim("invitation-taken")).toBe("claimed_by_other_user")
  expect(await claim("invitation-quay")).toBe("success")

  const season = {
    requestedPeriods: [{ membershipPeriodKey: "formula-season", discount: null }],
    membershipApplicationKey: "invitation-formula",
    currency: "SEK",
  }
  // The promised price is 20000, so an order for 30000 fails although it offers more.
  expect((await typeOf("formula-team")).application.requestedMembershipPeriods[0].price).toBe(20000)
  expect((await buy("formula-team", { ...season, calculatedSum: 30000 })).status).toBe("validationFailed")
  expect((await buy("formula-team", { ...season, calculatedSum: 20000 })).status).toBe("awaitingPayment")

  // Rejecting still works after the order above, because that was not paid and the invitation is
  // still open.
  await call("PUT", "/v4/membership-types/invites/invitation-formula/reject")
  expect((await typeOf("formula-team")).application).toBeNull()
  // The order that was accepted a moment ago fails now, since the invitation behind it was
  // rejected.
  expect((await buy("formula-team", { ...season, calculatedSum: 20000 })).status).toBe("validationFailed")
})

test("a registry's member is found by personal number", async () => {
  const sync = (personalNumber: string) =>
    call("POST", "/v3/memberships/sync", {
      membershipTypeKey: "engineers-union",
      metadata: { source: "montania", personalNumber },
    })
  // The first number is in no registry. The failed sync must leave no membership behind, which the
  // next line checks before the second number succeeds.
  expect((await sync("990101-0000")).body.error.code).toBe(0)
  expect((await typeOf("engineers-union")).memberDetails).toBeNull()
  expect((await sync("20010412-2387")).status).toBe(200)
  expect((await typeOf("engineers-union")).memberDetails).toMatchObject({
    membershipId: 88,
    status: "active",
  })
})
