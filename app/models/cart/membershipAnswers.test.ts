/** @jest-environment node */
import { CancelToken } from "apisauce"

import { logger } from "@/utils/logger/LoggerIndex"

import { setUpBackendStores } from "../helpers/setUpBackendStores"
import type { RootStore } from "../root-store/RootStore"
import { type ApplicationForm, isMembershipCart } from "./MembershipCartModel"

jest.mock("@/platform/identity/identityProvider", () =>
  jest.requireActual("@/platform/identity/identityProvider.fixture"),
)

const backend = setUpBackendStores()
const TYPES = "/student-app/v4/membership-types"
const PAGE = { method: "GET", path: `${TYPES}/robot-builder` }
/**
 * The star takes the place of the application's key, which the tests don't know beforehand.
 */
const UPDATE = { method: "PUT", path: `${TYPES}/applications/*/upsert-answers` }

type Texts = Record<string, string | undefined>

/** Opens the form in a new visit to the checkout. The result sends it with other texts. */
const openForm = ({ membershipStore, cartStore }: RootStore) => {
  // The number of carts makes a new key for each visit, so that an earlier form stays open beside
  // the later one.
  const visit = `visit ${cartStore.carts.size}`
  cartStore.setMembershipCart(visit, membershipStore.membershipTypeByKey("robot-builder")!)
  const cart = cartStore.cartByKey(visit)
  if (!isMembershipCart(cart)) throw new Error("No membership cart")
  const questions = cart.membershipType.details.latestAnswers

  const fillIn = (texts: Texts) => {
    const form = questions.map((question) => {
      // A question without a new text is sent as it stood when the form was opened. Sending one
      // changed text therefore also sends what the form believed of the other.
      const answer = texts[question.key]
      return [question.key, answer === undefined ? question : { ...question, answer }]
    })
    cart.setApplicationForm(Object.fromEntries(form) as ApplicationForm)
  }
  const send = (texts: Texts) => {
    fillIn(texts)
    return cart.shouldUpdateApplicationAnswersOnRequest
      ? cart.updateApplicationAnswersOnRequest()
      : cart.updateApplicationAnswers()
  }
  return { cart, questions, fillIn, send }
}

/** A student whose application is under review, with answers to both questions. */
const signIn = async () => {
  const rootStore = await backend.signIn("ada@kivo.test")
  const { membershipStore } = rootStore
  await membershipStore.getMembershipType("robot-builder")
  const robotBuilder = membershipStore.membershipTypeByKey("robot-builder")!
  // These two texts are what each test starts from. The details are loaded again afterwards, so
  // that the store holds them as well.
  await openForm(rootStore).send({ "robot-idea": "A dog", "robot-tools": "A saw" })
  await robotBuilder.getDetails()
  return { rootStore, robotBuilder, details: robotBuilder.details! }
}

const textsOf = (questions: readonly object[]) =>
  questions.map((question) => ("answer" in question ? question.answer : undefined))
/**
 * The texts come in the order of the page's questions: the idea first, then the tools.
 */
const textsAtServer = async () =>
  ((await backend.readReply(PAGE.path)) as { questions: { previousAnswer?: string }[] }).questions.map(
    ({ previousAnswer }) => previousAnswer,
  )

test.each([
  ["before the first has arrived", { ...UPDATE, delayMs: 300 }, false],
  ["before the reload after the first", { ...PAGE, delayMs: 300 }, true],
])("a form that is opened and sent %s holds both changes", async (_, held, isAnswered) => {
  const { rootStore, robotBuilder, details } = await signIn()
  // Either the first update or the page loaded after it is held back for 300 ms. The second form
  // is opened within that time and changes only the tools, so "A cat" survives only if the form
  // already starts from the first one's answers.
  await backend.control.replyWith(held)
  const first = openForm(rootStore).send({ "robot-idea": "A cat" })
  if (isAnswered) await first
  await openForm(rootStore).send({ "robot-tools": "A file" })
  expect(await textsAtServer()).toEqual(["A cat", "A file"])
  await robotBuilder.getDetails()
  expect(textsOf(details.answers)).toEqual(["A cat", "A file"])
})

test("a page from before the answers doesn't bring the old ones back", async () => {
  const { rootStore, robotBuilder, details } = await signIn()
  // The page is read before the change and replayed 300 ms after it is asked for, so it still says
  // "A dog" when the new answer has been sent.
  const body = await backend.readReply(PAGE.path)
  await backend.control.replyWith({ ...PAGE, body, delayMs: 300 })
  const oldPage = rootStore.membershipStore.getMembershipType("robot-builder")
  await openForm(rootStore).send({ "robot-idea": "A cat" })
  await robotBuilder.getDetails()
  // The old page is awaited last, so that its texts have come in before the check.
  await oldPage
  expect(textsOf(details.answers)).toEqual(["A cat", "A saw"])
})

test.each([
  ["alone", {}, "error", ["A dog", "A saw"]],
  ["before others were", { "robot-tools": "A file" }, "done", ["A cat", "A file"]],
])("answers that are refused %s aren't lost", async (_, later, outcome, saved) => {
  jest.spyOn(logger, "apiError").mockReturnValue()
  const { rootStore, details } = await signIn()
  // The refusal takes 100 ms, which leaves time to open and send a second form while the first is
  // still under way.
  await backend.control.replyWith({ ...UPDATE, delayMs: 100, status: 400 })
  const first = openForm(rootStore).send({ "robot-idea": "A cat" })
  if (Object.keys(later).length > 0) await openForm(rootStore).send(later)
  // Alone, the first form ends in an error. With a later form that carries "A cat" along and is
  // accepted, its answers are saved after all, and it reports "done".
  expect(await first).toBe(outcome)
  expect([textsOf(details.answers), await textsAtServer()]).toEqual([saved, saved])

  // The next form offers them again.
  const { questions, send } = openForm(rootStore)
  expect(textsOf(questions)[0]).toBe("A cat")
  // Nothing new is filled in: the refused text goes out again because the form was opened with it.
  await send({})
  expect((await textsAtServer())[0]).toBe("A cat")
})

test("a new application leaves nothing of answers that had failed before", async () => {
  jest.spyOn(logger, "apiError").mockReturnValue()
  const { rootStore, robotBuilder } = await signIn()
  await backend.control.replyWith({ ...UPDATE, status: 400 })
  await openForm(rootStore).send({ "robot-idea": "A cat" })
  // The refused "A cat" belongs to the application that ends here.
  await robotBuilder.withdrawApplication()

  const { cart, send } = openForm(rootStore)
  cart.entryCategoryMap.get("robot-this-term")?.toggleInCart()
  await send({ "robot-idea": "A crab" })
  await cart.purchase(CancelToken.source().token)
  expect(cart.purchaseStatus).toBe("done")
  // "A saw" had been accepted before, so it may be offered again, while "A cat" must not come back
  // in place of "A crab".
  expect(textsOf(openForm(rootStore).questions)).toEqual(["A crab", "A saw"])
})

test("whoever leaves the checkout while its answers are on their way has changed them all the same", async () => {
  const { rootStore } = await signIn()
  const { cart, fillIn } = openForm(rootStore)
  fillIn({ "robot-idea": "A cat" })
  await backend.control.replyWith({ ...PAGE, delayMs: 200 })
  // The purchase isn't awaited yet, so the cancellation and the reset both happen while it is
  // under way. The server must still get the texts that the form held at the press.
  const purchase = cart.purchase(CancelToken.source().token)
  cart.cancelCurrentPurchase()
  cart.resetApplicationForm()
  await purchase
  expect(await textsAtServer()).toEqual(["A cat", "A saw"])
})

test("a list from before the answers doesn't bring back the request for them", async () => {
  const list = { method: "GET", path: `${TYPES}/applications` }
  const { rootStore, robotBuilder } = await signIn()
  const { getMembershipApplications } = rootStore.membershipStore
  await backend.control.reviewMembership({
    ...{ email: "ada@kivo.test", membershipTypeKey: "robot-builder" },
    ...{ status: "needs_more_info", needsMoreInfoReason: "answers" },
  })
  // Both are loaded so that the app knows of the request before the form is opened.
  await Promise.all([robotBuilder.getDetails(), getMembershipApplications()])
  // This list still says that answers are needed, and it arrives 300 ms after it is asked for.
  // Were it taken at its word, it would undo the status that sending the answers has brought.
  await backend.control.replyWith({ ...list, body: await backend.readReply(list.path), delayMs: 300 })
  const oldList = getMembershipApplications()
  await openForm(rootStore).send({ "robot-idea": "A cat" })
  await oldList
  expect(robotBuilder.application?.status).toBe("pending_review")
})
