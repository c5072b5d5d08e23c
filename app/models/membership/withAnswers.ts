import type { MembershipQuestionSnapshot } from "./MembershipQuestionModel"

type Answer = { answer?: string; isChecked?: boolean; selectedOption?: object }

/** The questions with the answers of others. Those that the others don't have are unanswered. */
export const withAnswers = (
  questions: readonly MembershipQuestionSnapshot[],
  others: readonly MembershipQuestionSnapshot[],
) =>
  questions.map((question) => {
    const {
      answer,
      isChecked = false,
      selectedOption,
    }: Answer = others.find(({ key }) => key === question.key) ?? {}
    const given: object = { answer, isChecked, selectedOption }
    return { ...question, ...given }
  })
