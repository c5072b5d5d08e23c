import { assertUnreachable } from "@/utils/assertUnreachable"

import { plainCopy } from "../helpers/plainCopy"
import type { MembershipQuestion } from "../membership/MembershipQuestionModel"
import type { MembershipQuestionAnswerSnapshot } from "./MembershipQuestionAnswerModel"

/** Whether a question of an application counts as answered. Only a required box has to be ticked. */
export const isMembershipQuestionAnswer = (question: MembershipQuestion): boolean => {
  switch (question.type) {
    case "checkbox":
      return !question.isRequired || question.isChecked
    case "freetext":
      return Boolean(question.answer?.trim())
    case "multichoice":
      return Boolean(question.selectedOption)
    default:
      return assertUnreachable(question)
  }
}

/** Copies of those questions that are answered. */
export const copyMembershipAnswers = (questions: readonly MembershipQuestion[]) =>
  plainCopy(questions).filter(isMembershipQuestionAnswer) as MembershipQuestionAnswerSnapshot[]
