/*
 * Turns a request for membership periods into an order with its sum and currency, or throws when
 * something stands against the sale. `orderMemberships` finds the membership type, then the
 * buyer's application, then checks the answers and prices the periods; the first failure ends it.
 * Nothing here records the order: the caller gets it as the result.
 */
import type { State } from "../createState"
import type { MembershipAnswer, MembershipApplication } from "../data/membershipApplications"
import { isOpen, statusOf } from "../data/membershipApplications"
import type { MembershipPeriod, MembershipQuestion, MembershipType } from "../data/membershipTypes"
import { departmentOf, membershipTypeByKey } from "../records/membershipTypeRecord"
import { notFound } from "../server/ApiError"
import { membershipsOf, missingMemberships } from "./members"
import { InvalidOrder } from "./prices"

/**
 * Dates don't matter here: a period that was bought once counts as owned even after it has
 * expired.
 */
export const isOwned = (state: State, userKey: string, type: MembershipType, period: MembershipPeriod) =>
  membershipsOf(state, userKey, type.membershipTypeKey).some(
    ({ membershipPeriodKey }) => membershipPeriodKey === period.membershipPeriodKey,
  )

/**
 * The key field that a question has tells its kind, and what is left at the end is multiple
 * choice. A checkbox counts only when ticked, a text only when not blank, and a choice only when
 * the option belongs to this very question.
 */
const isAnswered = (question: MembershipQuestion, answers: MembershipAnswer[]) =>
  answers.some((answer) => {
    if ("membershipCheckboxQuestionKey" in question) {
      return (
        answer.type === "checkbox" &&
        answer.membershipCheckboxQuestionKey === question.membershipCheckboxQuestionKey &&
        answer.isChecked
      )
    }
    if ("membershipFreetextQuestionKey" in question) {
      return (
        answer.type === "freetext" &&
        answer.membershipFreetextQuestionKey === question.membershipFreetextQuestionKey &&
        answer.answer.trim() !== ""
      )
    }
    return (
      answer.type === "multichoice" &&
      answer.membershipMultichoiceQuestionKey === question.membershipMultichoiceQuestionKey &&
      question.options.some(
        ({ membershipMultichoiceOptionKey }) =>
          membershipMultichoiceOptionKey === answer.membershipMultichoiceOptionKey,
      )
    )
  })

/**
 * Only required questions can fail, and the error names the first one that is open. Answers to
 * unknown questions are ignored.
 */
export const checkAnswers = ({ questions }: MembershipType, answers: MembershipAnswer[]) => {
  const open = questions.find((question) => question.isRequired && !isAnswered(question, answers))
  if (open) throw new InvalidOrder(`"${open.question}" needs an answer`)
}

/** The periods that somebody asks for, with their prices. Applicants may have been promised a lower one. */
export const priceOfPeriods = (
  state: State,
  userKey: string,
  type: MembershipType,
  periodKeys: string[],
  application?: MembershipApplication,
) => {
  // An empty list would add up to 0, and `settlePurchases` completes a purchase with that sum
  // without payment.
  if (periodKeys.length === 0) throw new InvalidOrder("No period was chosen")
  // The ownership check below can't catch a repeated key, since neither of the two is owned yet.
  // Two equal keys make a set of 1 against a length of 2.
  if (new Set(periodKeys).size < periodKeys.length) throw new InvalidOrder("A period was chosen twice")
  if (missingMemberships(state, userKey, type.required).length > 0)
    throw new InvalidOrder("The buyer lacks a required membership")

  const prices = periodKeys.map((key) => {
    const period = type.periods.find(({ membershipPeriodKey }) => membershipPeriodKey === key)
    if (!period) throw new InvalidOrder("There is no such period")
    if (isOwned(state, userKey, type, period)) throw new InvalidOrder(`${period.name} is owned already`)

    // A period named in the application may be bought outside its sale dates, and its discount
    // comes off the list price: 500 with 100 promised costs 400.
    const promised = application?.requestedPeriods.find(
      ({ membershipPeriodKey }) => membershipPeriodKey === key,
    )
    const isOnSale = period.saleStart <= Date.now() && Date.now() <= period.saleEnd
    if (!promised && !isOnSale) throw new InvalidOrder(`${period.name} is not on sale`)
    return period.listPrice - (promised?.discount ?? 0)
  })
  return prices.reduce((total, price) => total + price, 0)
}

/** Who must be let in needs an approved application or an invitation. */
const approvedApplication = (
  state: State,
  userKey: string,
  { membershipTypeKey, type }: MembershipType,
  membershipApplicationKey: string | null,
) => {
  // The key comes from the buyer, so it counts only together with the buyer's own user key and the
  // membership type being bought.
  const application = state.membershipApplications.find(
    (candidate) =>
      candidate.membershipApplicationKey === membershipApplicationKey &&
      candidate.membershipTypeKey === membershipTypeKey &&
      candidate.userKey === userKey &&
      isOpen(candidate),
  )
  // A standard type goes through without an application, in which case the result is undefined and
  // no price was promised.
  const isApproved = application !== undefined && statusOf(application) === "awaiting_completion"
  if (type !== "standard" && !isApproved) throw new InvalidOrder("The application is not approved")
  return application
}

export type MembershipPayload = {
  membershipTypeKey: string
  membershipApplicationKey: string | null
  requestedPeriods: { membershipPeriodKey: string }[]
  answers: MembershipAnswer[]
}

export const orderMemberships = (state: State, userKey: string, payload: MembershipPayload) => {
  const { membershipTypeKey, membershipApplicationKey, requestedPeriods, answers } = payload
  const type = membershipTypeByKey(state, membershipTypeKey)
  // An unknown key and a type from another source end in the same error.
  if (type?.source !== "kivo") throw notFound("Membership type")

  const application = approvedApplication(state, userKey, type, membershipApplicationKey)
  // Answers already given in the application count as well, so a required question needs an answer
  // in only one of the two places.
  checkAnswers(type, [...answers, ...(application?.answers ?? [])])
  const periodKeys = requestedPeriods.map(({ membershipPeriodKey }) => membershipPeriodKey)
  return {
    order: { type: "membership" as const, membershipTypeKey, membershipApplicationKey, periodKeys },
    sum: priceOfPeriods(state, userKey, type, periodKeys, application),
    currency: departmentOf(state, type).currency,
  }
}
