/** @jest-environment node */
import { CancelToken } from "apisauce"
import { when } from "mobx"
import { getRoot, getSnapshot } from "mobx-state-tree"

import { setUpBackendStores } from "../helpers/setUpBackendStores"
import type { MembershipQuestion } from "../membership/MembershipQuestionModel"
import type { RootStore } from "../root-store/RootStore"
import { type FullMembershipCart, isMembershipCart } from "./MembershipCartModel"

// Jest lifts this call above the imports, so the stores load the fixture in place of the real
// provider. That is also why the factory can't use variables of this file.
jest.mock("@/platform/identity/identityProvider", () =>
  jest.requireActual("@/platform/identity/identityProvider.fixture"),
)

const backend = setUpBackendStores()
/**
 * The source's cancel function isn't kept, so this token stays uncancelled. Tests that break off a
 * purchase call cancelCurrentPurchase instead.
 */
const { token } = CancelToken.source()

/**
 * Loads the membership type first, since the cart is made from the loaded one. A test that needs
 * two carts side by side gives them different route keys.
 */
const openCheckout = async (
  { membershipStore, cartStore }: RootStore,
  membershipTypeKey: string,
  routeKey = "checkout",
) => {
  await membershipStore.getMembershipType(membershipTypeKey)
  cartStore.setMembershipCart(routeKey, membershipStore.membershipTypeByKey(membershipTypeKey)!)
  const cart = cartStore.cartByKey(routeKey)
  if (!isMembershipCart(cart)) throw new Error("No membership cart")
  return cart
}
/**
 * Answers as little as the form lets through: the second option of a multichoice question, a tick
 * where one is required, and the given text for required free text. Optional free text stays as it
 * is.
 */
const fillIn = (cart: FullMembershipCart, answer: string) => {
  const questions = getSnapshot(cart.membershipType.details.questions!) as MembershipQuestion[]
  const answered = questions.map((question) => {
    if (question.type === "multichoice") return { ...question, selectedOption: question.options[1] }
    if (question.type === "checkbox") return { ...question, isChecked: question.isRequired }
    return question.isRequired ? { ...question, answer } : question
  })
  cart.setApplicationForm(Object.fromEntries(answered.map((question) => [question.key, question])))
}
/**
 * Gives undefined if nothing has been sent to the path.
 */
const lastBody = async (path: string) => (await backend.control.requests(`/student-app${path}`)).at(-1)?.body

test("a lifetime comes first and is bought alone", async () => {
  const rootStore = await backend.signIn("uma@kivo.test")
  const cart = await openCheckout(rootStore, "spex-friends")
  // The lifetime period sorts as 0 and so comes before one with an end date.
  const [forLife, season] = cart.sortedEntryCategories
  expect([forLife?.key, season?.key]).toEqual(["spex-for-life", "spex-season"])
  season?.toggleInCart()
  forLife?.toggleInCart()
  cart.removeNonLifetimeEntries()
  // Sums count in hundredths, so the lifetime period that is left costs 990 kr.
  expect(cart.calculatedSum).toBe(99000)
  cart.removeLifetimeEntries()
  expect(cart.hasItems).toBe(false)
})

test("a free membership whose answer gets lost is the student's", async () => {
  const rootStore = await backend.signIn("otto@kivo.test")
  // The server carries the purchase out, but the app doesn't get to hear it.
  await backend.control.replyWith({ method: "POST", path: "/student-app/v3/purchase/init", lose: true })
  const cart = await openCheckout(rootStore, "data-member")
  cart.entryCategoryMap.get("data-this-term")?.toggleInCart()
  await cart.purchase(token)
  // The list has to match in length too, so this also shows that the lost answer didn't lead to a
  // second purchase.
  expect([cart.checkoutCompleted, await backend.control.purchases()]).toMatchObject([
    true,
    [{ refusal: null }],
  ])
})

test("a membership isn't sold again before the server has heard of its payment", async () => {
  const rootStore = await backend.signIn("otto@kivo.test")
  const cart = await openCheckout(rootStore, "spex-friends")
  cart.entryCategoryMap.get("spex-season")?.toggleInCart()
  await cart.purchase(token)
  // Plays the payment's part: the app takes it as completed while the server knows nothing of it
  // yet.
  cart.setPaymentPending()
  cart.setPaymentCompleted()
  expect(cart.checkoutCompleted).toBe(true)
  expect((await openCheckout(rootStore, "spex-friends")).isOrderedElsewhere).toBe(true)
  await rootStore.authService.signOut() // Nobody asks on.
})

test("what has become the student's leaves an open cart", async () => {
  const rootStore = await backend.signIn("otto@kivo.test")
  const bought = await openCheckout(rootStore, "data-member")
  bought.entryCategoryMap.get("data-this-term")?.toggleInCart()
  // Both carts point to the same membership type, so what one of them buys shows in the other.
  rootStore.cartStore.setMembershipCart("another", bought.membershipType)
  const cart = rootStore.cartStore.cartByKey("another") as FullMembershipCart
  cart.entryCategoryMap.get("data-this-term")?.toggleInCart()
  expect(cart.hasItems).toBe(true)
  await bought.purchase(token)
  // purchase doesn't wait for the reload that it starts. When the reload tells that the period is
  // owned, its maxEntryCount becomes 0 and it drops out of this cart. Without that, when rejects
  // after five seconds.
  await when(() => !cart.hasItems, { timeout: 5000 })
})

test("an application is reviewed first, and then completed with its answers and periods", async () => {
  const rootStore = await backend.signIn("uma@kivo.test")
  const cart = await openCheckout(rootStore, "choir-singer")
  cart.entryCategoryMap.get("choir-this-term")?.toggleInCart()
  // A period is chosen, but the required questions have no answers yet.
  expect(cart.readyForCheckout).toBe(false)

  fillIn(cart, "Ten years")
  expect(cart.readyForCheckout).toBe(true)

  const path = "/student-app/v4/membership-types/choir-singer/applications"
  await backend.control.replyWith({ method: "POST", path, lose: true })
  // The student leaves and presses again while the first application is out. The second press
  // waits for the first one's answer, finds an application in review for the same period, and
  // sends its answers instead of applying again.
  const first = cart.purchase(token)
  cart.cancelCurrentPurchase()
  await Promise.all([first, cart.purchase(token)])
  // Applying opens no payment session, and the new application is in review, so its answers may
  // still be changed.
  expect(cart).toMatchObject({
    purchaseStatus: "done",
    session: undefined,
    shouldUpdateApplicationAnswers: true,
  })
  // What fillIn makes of the four questions: the second option, the given text, a tick for the
  // required checkbox and none for the optional one.
  const answersWith = (answer: string) => [
    {
      type: "multichoice",
      membershipMultichoiceQuestionKey: "choir-voice",
      membershipMultichoiceOptionKey: "choir-voice-1",
    },
    { type: "freetext", membershipFreetextQuestionKey: "choir-experience", answer },
    { type: "checkbox", membershipCheckboxQuestionKey: "choir-rehearsals", isChecked: true },
    { type: "checkbox", membershipCheckboxQuestionKey: "choir-bus", isChecked: false },
  ]
  // Changed below in step with the cart, so that each comparison covers the whole body.
  const order = {
    ...{ calculatedSum: 40000, currency: "SEK", answers: answersWith("Ten years") },
    requestedPeriods: [{ membershipPeriodKey: "choir-this-term", discount: null }],
  }
  expect(await lastBody("/v4/membership-types/choir-singer/applications")).toEqual(order)

  // Whoever has left before the answer came may change theirs and press once more.
  cart.cancelCurrentPurchase()
  fillIn(cart, "Eleven years")
  await cart.purchase(token)
  expect(cart.purchaseStatus).toBe("done")
  // The changed answers went to the existing application, so there is still just the first POST.
  expect(await backend.control.requests(path)).toHaveLength(1)
  order.answers = answersWith("Eleven years")

  // Another period takes another application, and there can be only one.
  cart.cancelCurrentPurchase()
  cart.entryCategoryMap.get("choir-this-term")?.toggleInCart()
  cart.entryCategoryMap.get("choir-year")?.toggleInCart()
  // The application in review is for choir-this-term and the cart holds choir-year, so
  // changeApplication ends in an error before it sends any answers.
  await cart.purchase(token)
  expect(cart.purchaseErrorMessage).toMatch(/^You have already applied for another period/)
  await cart.membershipType.withdrawApplication()
  // The message is worked out from the application, so it goes as soon as that is withdrawn,
  // without another press.
  expect(cart.purchaseErrorMessage).toBeUndefined()
  await cart.purchase(token)
  expect(cart.purchaseStatus).toBe("done")
  order.calculatedSum = 70000
  order.requestedPeriods = [{ membershipPeriodKey: "choir-year", discount: null }]
  expect(await lastBody("/v4/membership-types/choir-singer/applications")).toEqual(order)

  await backend.control.reviewMembership({
    ...{ email: "uma@kivo.test", membershipTypeKey: "choir-singer", status: "awaiting_completion" },
  })
  // The form empties its answers when it closes. The checkout may still be open when the review comes.
  cart.resetApplicationForm()
  // followApplication builds the cart from the membership type as it stands, so the outcome of the
  // review has to be loaded first.
  await cart.membershipType.getDetails()
  cart.followApplication()
  expect(cart.answersDto).toEqual(order.answers)
  expect(cart.requestedPeriods).toEqual(order.requestedPeriods)

  const completion = await openCheckout(rootStore, "choir-singer")
  // Nothing was toggled here: a new cart takes its period from the application.
  expect(completion.hasItems).toBe(true)
  await completion.purchase(token)
  // An application that awaits completion needs no further review, so the same purchase call now
  // leads to a payment.
  expect(completion.isAwaitingPayment).toBe(true)
  expect(await lastBody("/v3/purchase/init")).toEqual({
    type: "membership",
    payload: {
      ...order,
      membershipTypeKey: "choir-singer",
      membershipApplicationKey: completion.membershipType.application?.key,
    },
  })

  // The application may be withdrawn while its cart is open.
  await completion.membershipType.withdrawApplication()
  // The period stays in the cart, while the application's key is read from the membership type at
  // each use and turns to null.
  expect(completion.sortedEntryCategories.map(({ key }) => key)).toEqual(["choir-year"])
  expect(completion.initPurchaseDto.payload.membershipApplicationKey).toBeNull()
})

test.each([false, true])(
  "an application whose answer got lost isn't taken for one for another period (without a connection: %s)",
  async (drop) => {
    const rootStore = await backend.signIn("uma@kivo.test")
    const cart = await openCheckout(rootStore, "choir-singer")
    const [first, second] = cart.entryCategories
    first?.toggleInCart()
    fillIn(cart, "Ten years")
    const path = "/student-app/v4/membership-types/choir-singer"
    await backend.control.replyWith({ method: "POST", path: `${path}/applications`, lose: true })
    // The server has the application, but the app fails to find that out, and so the press ends in
    // an error.
    await backend.control.replyWith({ method: "GET", path, status: 400, times: 2 })
    await cart.purchase(token)
    expect(cart.purchaseStatus).toBe("error")

    first?.toggleInCart()
    second?.toggleInCart()
    // With drop, the second POST gets no answer either. The student has to read the same message
    // in both cases.
    if (drop) await backend.control.replyWith({ method: "POST", path: `${path}/applications`, drop })
    await cart.purchase(token)
    expect([cart.purchaseStatus, cart.purchaseErrorMessage]).toEqual([
      "error",
      expect.stringMatching(/^You have already applied for another period/),
    ])

    // Back to the period that the server has. The press then only changes the answers of that
    // application, and succeeds.
    first?.toggleInCart()
    second?.toggleInCart()
    await cart.purchase(token)
    expect([cart.purchaseStatus, cart.purchaseErrorMessage]).toEqual(["done", undefined])
  },
)

test("answers that are sent to apply once more, from another phone, change those of the first application", async () => {
  const applyWith = (cart: FullMembershipCart, answer: string) => {
    cart.entryCategories[0]?.toggleInCart()
    fillIn(cart, answer)
    return cart.purchase(token)
  }
  // Two sign-ins give two sets of stores, as on two phones. Both carts are opened before either
  // applies, so the second knows nothing of the first one's application.
  const first = await openCheckout(await backend.signIn("uma@kivo.test"), "choir-singer")
  const second = await openCheckout(await backend.signIn("uma@kivo.test"), "choir-singer")
  await applyWith(first, "Ten years")
  await applyWith(second, "Eleven years")
  expect(second.purchaseStatus).toBe("done")
  // The first phone has to ask the server before it can see what the second one sent.
  await first.membershipType.getDetails()
  expect(JSON.stringify(first.membershipType.details.latestAnswers)).toContain("Eleven years")
})

test("whoever applies for something else while the first application is out hears that it wasn't changed", async () => {
  const rootStore = await backend.signIn("uma@kivo.test")
  const path = "/student-app/v4/membership-types/choir-singer/applications"
  // Keeps the first application out long enough for the second press to come before its answer.
  await backend.control.replyWith({ method: "POST", path, delayMs: 500 })
  const apply = async (period: number, answer: string) => {
    const cart = await openCheckout(rootStore, "choir-singer", `checkout ${period}`)
    cart.entryCategories[period]?.toggleInCart()
    fillIn(cart, answer)
    const purchase = cart.purchase(token)
    // Leaves at once, so that a failure comes back as the promise's value.
    cart.cancelCurrentPurchase()
    // The promise is wrapped in an object because an async function that returned it bare would
    // wait for it, and the second press would come too late.
    return { purchase, details: cart.membershipType.details }
  }
  const first = await apply(0, "Ten years")
  const second = await apply(1, "Eleven years")
  // The first application succeeded, which leaves nothing to tell. The second press waited for it
  // and then found it to be for another period.
  expect(await Promise.all([first.purchase, second.purchase])).toEqual([undefined, "otherPeriod"])
  // The answers that couldn't be sent are kept on the details, where the student finds them again.
  expect(JSON.stringify(second.details.latestAnswers)).toContain("Eleven years")
  expect(await backend.control.requests(path)).toHaveLength(1)
})

describe("an application that was sent for another period", () => {
  const path = "/student-app/v4/membership-types/choir-singer"
  // Leaves an application in review for the first period and a cart that holds the second.
  const applyAndChoosePeriod = async () => {
    const cart = await openCheckout(await backend.signIn("uma@kivo.test"), "choir-singer")
    const [first, second] = cart.entryCategories
    first?.toggleInCart()
    fillIn(cart, "Ten years")
    await cart.purchase(token)
    await cart.membershipType.getDetails()
    // A cart whose purchase is done takes no further press until it has been put back.
    cart.cancelCurrentPurchase()
    first?.toggleInCart()
    second?.toggleInCart()
    return cart
  }

  test("stands while it can't be told whether it has been approved", async () => {
    const cart = await applyAndChoosePeriod()
    await backend.control.reviewMembership({
      ...{ email: "uma@kivo.test", membershipTypeKey: "choir-singer", status: "awaiting_completion" },
    })
    // The review has changed the status on the server, but the load that would tell the app fails.
    // The press has to stop there and not send anything on what it knew before.
    await backend.control.replyWith({ method: "GET", path, status: 400 })
    await cart.purchase(token)
    expect(cart.purchaseStatus).toBe("error")
    // Lets a load that may still be out end, so that the next one starts after it.
    await when(() => cart.membershipType.getDetailsStatus !== "pending")
    await cart.membershipType.getDetails()
    expect(cart.membershipType.application?.status).toBe("awaiting_completion")
  })

  // The last column is what purchase resolves to. A student who is still in the checkout reads the
  // message there, so nothing is returned.
  test.each([
    ["reads so in the checkout", false, undefined],
    ["has left the checkout hears so", true, "otherPeriod"],
  ])("stands. Whoever %s, and finds their answers again", async (_, hasLeft, failure) => {
    const cart = await applyAndChoosePeriod()
    fillIn(cart, "Eleven years")
    const purchase = cart.purchase(token)
    if (hasLeft) cart.cancelCurrentPurchase()
    expect(await purchase).toBe(failure)
    expect(cart.purchaseErrorMessage).toMatch(/^You have already applied for another period/)

    // With the form emptied, the answers below can only come from the details.
    cart.resetApplicationForm()
    const { application, details } = cart.membershipType
    // The failed press has left the first application as it was.
    expect(application?.isForPeriods([cart.entryCategories[0]!.key])).toBe(true)
    expect(JSON.stringify(details.latestAnswers)).toContain("Eleven years")
  })

  test("stands after a sign-out in the middle of it, which leaves nothing to wait for", async () => {
    const cart = await applyAndChoosePeriod()
    // Kept as a plain string, to compare with the stores of the next sign-in.
    const firstKey = cart.entryCategories[0]!.key
    // Makes the sign-out fall while the press waits for the details.
    await backend.control.replyWith({ method: "GET", path, delayMs: 400 })
    const purchase = cart.purchase(token)
    getRoot<RootStore>(cart).signOutReset()
    // It has to resolve, and without a failure, although the stores were reset under it.
    expect(await purchase).toBeUndefined()

    const { membershipType } = await openCheckout(await backend.signIn("uma@kivo.test"), "choir-singer")
    expect(membershipType.application?.isForPeriods([firstKey])).toBe(true)
  })
})

test.each([
  ["has left the checkout hears", "refused"],
  ["has read so in the checkout doesn't hear again", undefined],
])("whoever %s that their application was refused", async (_, failure) => {
  const path = "/student-app/v4/membership-types/choir-singer"
  const cart = await openCheckout(await backend.signIn("uma@kivo.test"), "choir-singer")
  cart.entryCategories[0]?.toggleInCart()
  fillIn(cart, "Ten years")
  await backend.control.replyWith({ method: "POST", path: `${path}/applications`, status: 400 })
  // Slows the look at the application that follows the refusal, so that the student can leave
  // before the outcome is known.
  await backend.control.replyWith({ method: "GET", path, delayMs: 300 })
  const purchase = cart.purchase(token)
  // Here the error is already in the checkout when the student leaves. The press had found them
  // present, so it returns nothing.
  if (!failure) await when(() => cart.purchaseStatus === "error")
  cart.cancelCurrentPurchase()
  expect(await purchase).toBe(failure)
})

test("an invitation's period shows the price that the invited student pays", async () => {
  const cart = await openCheckout(await backend.signIn("ada@kivo.test"), "formula-team")
  // The list price stays visible next to what the invited student pays.
  expect(cart.entryCategories.map(({ period }) => period?.priceLabels)).toEqual([
    { listPriceLabel: "300 kr", netPriceLabel: "200 kr" },
  ])
  // 200 kr in hundredths. Nothing was toggled, so the invitation's period was in the cart from the
  // start.
  expect(cart.calculatedSum).toBe(20000)
})
