import { useForm } from "react-hook-form"
import { useOpenChange } from "@/hooks/useOpenChange"
import type { ApplicationForm, MembershipCartWithQuestions } from "@/models/cart/MembershipCartModel"
import type { MembershipQuestionSnapshot } from "@/models/membership/MembershipQuestionModel"
import { resolverOf } from "@/utils/forms/resolverOf"
import { membershipApplicationSchema } from "./membershipApplicationSchema"

type Option = { key: string; index: number; label: string }
type Answer = { answer?: string; isChecked?: boolean; selectedOption?: Option | null }

/** What the student has filled in, by question. */
export type Answers = Record<string, Answer>

const checkForm = resolverOf<ApplicationForm>(membershipApplicationSchema)

const getAnswer = (question: MembershipQuestionSnapshot): Answer => {
  switch (question.type) {
    case "checkbox":
      return { isChecked: question.isChecked }
    case "freetext":
      return { answer: question.answer ?? "" }
    case "multichoice":
      return { selectedOption: question.selectedOption ?? null }
  }
}

/**
 * Shows the student's latest answers to questions that they haven't changed here, also where those come from another
 * form. Checks them against the questions as they stand at a press.
 */
export const useMembershipApplicationForm = (membershipCart: MembershipCartWithQuestions) => {
  const { details } = membershipCart.membershipType
  const form = useForm<Answers, unknown, ApplicationForm>({
    values: Object.fromEntries(details.latestAnswers.map((question) => [question.key, getAnswer(question)])),
    resetOptions: { keepDirtyValues: true, keepErrors: true, keepIsSubmitted: true },
    shouldFocusError: false,
    resolver: (answers, context, options) => {
      const questions = details.latestAnswers.map((question) => [
        question.key,
        { ...question, ...answers[question.key] },
      ])
      return checkForm(Object.fromEntries(questions) as ApplicationForm, context, options as never) as never
    },
  })
  useOpenChange(form.formState.isDirty)
  return form
}
