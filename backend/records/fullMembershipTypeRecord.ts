/*
 * Builds the detailed record of a membership type for one user, on top of the partial record. It
 * adds the user's open application, the periods with their ownership, the memberships held, the
 * requirements and the questions. Earlier answers are matched to the questions by key, so that a
 * form can start from what the user said last time.
 */
import type { MembershipQuestionDto } from "../../app/services/api/membership/membershipQuestionMapper"
import type { MembershipTypeDto } from "../../app/services/api/membership/membershipTypeMapper"
import type { State } from "../createState"
import type { MembershipAnswer, MembershipApplication } from "../data/membershipApplications"
import { statusOf } from "../data/membershipApplications"
import type { MembershipQuestion, MembershipType } from "../data/membershipTypes"
import { membershipsOf } from "../shop/members"
import { isOwned } from "../shop/orderMemberships"
import { fullDepartment } from "./departmentRecord"
import {
  departmentOf,
  latestApplication,
  openApplication,
  partialMembershipType,
  requirementRecord,
} from "./membershipTypeRecord"

/**
 * Pairs a question with the first answer of the same kind and key. The kind is checked on both
 * sides: the answer by its type, the question by which key property it has, which also lets
 * TypeScript narrow both.
 */
const withPreviousAnswer = (
  question: MembershipQuestion,
  answers: MembershipAnswer[],
): MembershipQuestionDto => {
  for (const answer of answers) {
    // A box left unticked is an answer too: previousAnswer is then false, which differs from
    // having no previousAnswer at all.
    if (
      answer.type === "checkbox" &&
      "membershipCheckboxQuestionKey" in question &&
      answer.membershipCheckboxQuestionKey === question.membershipCheckboxQuestionKey
    )
      return { ...question, previousAnswer: answer.isChecked }
    if (
      answer.type === "freetext" &&
      "membershipFreetextQuestionKey" in question &&
      answer.membershipFreetextQuestionKey === question.membershipFreetextQuestionKey
    )
      return { ...question, previousAnswer: answer.answer }
    // The previous answer is the key of the chosen option, not its text.
    if (
      answer.type === "multichoice" &&
      "membershipMultichoiceQuestionKey" in question &&
      answer.membershipMultichoiceQuestionKey === question.membershipMultichoiceQuestionKey
    )
      return { ...question, previousAnswer: answer.membershipMultichoiceOptionKey }
  }
  // Without a match the question goes back as it is, with no previousAnswer property.
  return question
}

/**
 * Joins each requested period with its stored period to price it. A list price of 200 with a
 * discount of 50 gives a price of 150, a discountKey made from the application's key and the type
 * "membership". With a discount of 0 the price stays 200 and both discount fields are null.
 */
const requestedPeriods = ({ periods }: MembershipType, application: MembershipApplication) =>
  application.requestedPeriods.map(({ membershipPeriodKey, discount }) => {
    // A period that an application asks for must stay in the type's list, or reading its name here
    // throws.
    const period = periods.find((candidate) => candidate.membershipPeriodKey === membershipPeriodKey)!
    const { name, listPrice, validFrom, validTo } = period
    return {
      membershipPeriodKey,
      membershipPeriodName: name,
      listPrice,
      price: listPrice - discount,
      discount,
      discountKey: discount > 0 ? `${application.membershipApplicationKey}-discount` : null,
      discountType: discount > 0 ? ("membership" as const) : null,
      validFrom,
      validTo,
    }
  })

/**
 * Relies on statusUpdates being stored oldest first and holding at least one entry: the last one
 * dates the status. toReversed makes a copy with the latest first, so the stored order that this
 * depends on is kept.
 */
const fullApplication = (type: MembershipType, application: MembershipApplication) => ({
  membershipApplicationKey: application.membershipApplicationKey,
  status: statusOf(application),
  type: application.type,
  createdAt: application.createdAt,
  statusUpdatedAt: application.statusUpdates.at(-1)!.timestamp,
  statusUpdates: application.statusUpdates.toReversed(),
  requestedMembershipPeriods: requestedPeriods(type, application),
})

/**
 * The type's own application field is replaced here by a fuller one with periods and status
 * history, so the partial record has to be spread first.
 */
export const fullMembershipType = (state: State, userKey: string, type: MembershipType) => {
  const { membershipTypeKey, description, questions, periods } = type
  const application = openApplication(state, userKey, membershipTypeKey)
  // Answers come from the latest application even when it is closed, whereas the application shown
  // must be open. A user who applies again therefore still gets the earlier answers filled in.
  const answers = latestApplication(state, userKey, membershipTypeKey)?.answers ?? []
  return {
    ...partialMembershipType(state, userKey, type),
    description,
    type: type.type,
    department: fullDepartment(state, userKey, departmentOf(state, type)),
    application: application ? fullApplication(type, application) : null,
    membershipPeriods: periods.map((period) => ({
      ...period,
      alreadyOwned: isOwned(state, userKey, type, period),
    })),
    userMembershipPeriods: membershipsOf(state, userKey, membershipTypeKey).map(
      ({ membershipKey, membershipPeriodKey, validFrom, validTo }) => ({
        membershipKey,
        membershipPeriodKey,
        validFrom,
        validTo,
      }),
    ),
    requiredMembershipTypes: requirementRecord(state, userKey, type.required) ?? undefined,
    // An empty list would count as having questions.
    questions:
      questions.length > 0 ? questions.map((question) => withPreviousAnswer(question, answers)) : undefined,
  } satisfies MembershipTypeDto
}
