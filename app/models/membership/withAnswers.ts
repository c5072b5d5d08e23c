/*
 * Copies answers from one list of questions onto another by key. The first list decides which
 * questions there are, their order and, by their type, which answer field is set.
 */
import type { MembershipQuestionSnapshot } from "./MembershipQuestionModel"

type Answer = {
  answer?: string
  isChecked?: boolean
  selectedOption?: { key: string; index: number; label: string }
}

/** The questions with the answers of others. Those that the others don't have are unanswered. */
export const withAnswers = (
  questions: readonly MembershipQuestionSnapshot[],
  others: readonly MembershipQuestionSnapshot[],
) =>
  questions.map((question): MembershipQuestionSnapshot => {
    // Without a match these are undefined, false and undefined, and they replace an answer that
    // the question itself already had.
    const {
      answer,
      isChecked = false,
      selectedOption,
    }: Answer = others.find(({ key }) => key === question.key) ?? {}
    switch (question.type) {
      case "checkbox":
        return { ...question, isChecked }
      case "freetext":
        return { ...question, answer }
      case "multichoice":
        return { ...question, selectedOption }
    }
  })
