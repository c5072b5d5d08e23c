/*
 * Lets simulated students work on a membership application: they answer its questions anew, ask
 * for another review or withdraw it. `createQuestions` and `createApplications` make the server's
 * data, and the matters below find it again by the same keys. The app's side is read from the
 * membership type in the store, whose details have to be loaded first. Answers go out through a
 * cart opened for that one change, while review and withdrawal are called on the membership type
 * itself.
 */
import { getSnapshot } from "mobx-state-tree"

import { generateUid } from "@/utils/generateUid"

import type { State } from "../../../../backend/createState"
import { statusOf, statusUpdate } from "../../../../backend/data/membershipApplications"
import { type ApplicationForm, isMembershipCart } from "../../cart/MembershipCartModel"
import type { RootStore } from "../RootStore"
import { type Matter, outcomeOf, type Topic } from "./Matter"
import { people, type Person } from "./people"

const KEY = "robot-builder"
/**
 * Each entry serves as the key of a question and as its text.
 */
const QUESTIONS = ["idea", "tools"]

/**
 * There is one application for each student, told apart by name alone, so names must not repeat.
 */
const keyOf = ({ name }: Person) => `application-${name}`

export const createQuestions = (): State["membershipTypes"][number]["questions"] =>
  QUESTIONS.map((question, index) => ({
    membershipFreetextQuestionKey: question,
    index,
    isRequired: true,
    question,
  }))

/** Each student has applied, and was asked for more. */
export const createApplications = (): State["membershipApplications"] =>
  people.map((person) => ({
    membershipApplicationKey: keyOf(person),
    membershipTypeKey: KEY,
    userKey: person.userKey,
    type: "application",
    createdAt: Date.now(),
    requestedPeriods: [{ membershipPeriodKey: "robot-this-term", discount: 0 }],
    answers: QUESTIONS.map((question) => ({
      type: "freetext",
      membershipFreetextQuestionKey: question,
      answer: "Something",
    })),
    statusUpdates: [statusUpdate("needs_more_info", { needsMoreInfoReason: "other" })],
  }))

const applicationOf = ({ membershipApplications }: State, person: Person) =>
  membershipApplications.find(({ membershipApplicationKey }) => membershipApplicationKey === keyOf(person))!
const typeOf = ({ membershipStore }: RootStore) => membershipStore.membershipTypeByKey(KEY)
/**
 * Undefined until the type and its details have loaded, which makes the answers read as not loaded
 * too.
 */
const questionsOf = (rootStore: RootStore) => typeOf(rootStore)?.details?.questions

/** Each visit to the form is one of its own. */
const openCart = (rootStore: RootStore) => {
  const routeKey = generateUid("visit")
  rootStore.cartStore.setMembershipCart(routeKey, typeOf(rootStore)!)
  const cart = rootStore.cartStore.cartByKey(routeKey)
  if (!isMembershipCart(cart)) throw new Error("The form needs the whole membership type")
  return cart
}

const answer = (key: string): Matter<string> => ({
  name: `answer about the ${key}`,
  invent: (words) => words,
  read: (rootStore) => {
    const question = questionsOf(rootStore)?.find((one) => one.key === key)
    return question?.type === "freetext" ? question.answer : undefined
  },
  async change(rootStore, value) {
    const cart = openCart(rootStore)
    // The form holds all questions, not just the changed one: with a new answer to "idea", "tools"
    // goes along with the answer that the app shows for it.
    const form = questionsOf(rootStore)!.map((question) => [
      question.key,
      { ...getSnapshot(question), ...(question.key === key && { answer: value }) },
    ])
    cart.setApplicationForm(Object.fromEntries(form) as ApplicationForm)
    const outcome = await cart.updateApplicationAnswers()
    // `read` looks at the membership type and not at the cart, so its details are fetched again
    // after a success. Nobody waits for that: the outcome is told before the reply is there.
    if (outcome === "done") void cart.membershipType.getDetails()
    return outcomeOf(outcome)
  },
  find: (state, person) => {
    const found = applicationOf(state, person).answers.find(
      (one) => one.type === "freetext" && one.membershipFreetextQuestionKey === key,
    )
    return found?.type === "freetext" ? found.answer : ""
  },
})

/** A student has it reviewed once more, or withdraws it. */
const application: Matter<string> = {
  name: "application",
  // The way leads from "needs_more_info" to "pending_review" to "withdrawn" and ends there, as
  // undefined leaves nothing to say.
  invent: (_, shown) =>
    shown === "needs_more_info" ? "pending_review" : shown === "pending_review" ? "withdrawn" : undefined,
  read(rootStore) {
    const type = typeOf(rootStore)
    // While either request is under way the status isn't settled. It then reads as not loaded, so
    // no second change starts on top of the first.
    const isPending = [type?.requestApplicationReviewStatus, type?.withdrawApplicationStatus].includes(
      "pending",
    )
    // With the details loaded, a type without an application counts as withdrawn, which is where
    // `invent` ends.
    return type?.details && !isPending ? (type.application?.status ?? "withdrawn") : undefined
  },
  change: async (rootStore, value) => {
    const type = typeOf(rootStore)!
    // `invent` gives only two values, so whatever isn't "withdrawn" asks for a review.
    return outcomeOf(
      await (value === "withdrawn" ? type.withdrawApplication() : type.requestApplicationReview()),
    )
  },
  find: (state, person) => statusOf(applicationOf(state, person)),
}

export const applicationTopic: Topic = {
  matters: [...QUESTIONS.map(answer), application],
  loads: [
    ({ membershipStore }) => membershipStore.getMembershipType(KEY),
    ({ membershipStore }) => membershipStore.getMembershipApplications(),
  ],
}
