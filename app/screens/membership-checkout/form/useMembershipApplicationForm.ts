import { getSnapshot } from "mobx-state-tree"
import { useState } from "react"
import { useForm } from "react-hook-form"
import type { ApplicationForm, MembershipCartWithQuestions } from "@/models/cart/MembershipCartModel"
import type { MembershipQuestion } from "@/models/membership/MembershipQuestionModel"
import { resolverOf } from "@/utils/forms/resolverOf"
import { membershipApplicationSchema } from "./membershipApplicationSchema"

type Option = { key: string; index: number; label: string }
type Answer = { answer?: string; isChecked?: boolean; selectedOption?: Option | null }

/** What the student has filled in, by question. */
type Answers = Record<string, Answer>

const checkForm = resolverOf<ApplicationForm>(membershipApplicationSchema)

const getAnswer = (question: MembershipQuestion): Answer => {
  switch (question.type) {
    case "checkbox":
      return { isChecked: question.isChecked }
    case "freetext":
      return { answer: question.answer ?? "" }
    case "multichoice":
      return { selectedOption: question.selectedOption ? getSnapshot(question.selectedOption) : null }
  }
}

const getQuestions = ({ membershipType }: MembershipCartWithQuestions): readonly MembershipQuestion[] =>
  membershipType.details.questions

/** Starts with the answers given earlier, and checks them against the questions as they stand at a press. */
export const useMembershipApplicationForm = (membershipCart: MembershipCartWithQuestions) => {
  const [defaultValues] = useState(() =>
    Object.fromEntries(getQuestions(membershipCart).map((question) => [question.key, getAnswer(question)])),
  )
  return useForm<Answers, unknown, ApplicationForm>({
    defaultValues,
    shouldFocusError: false,
    resolver: (answers, context, options) => {
      const form = getQuestions(membershipCart).map((question) => [
        question.key,
        { ...getSnapshot(question), ...answers[question.key] },
      ])
      return checkForm(Object.fromEntries(form) as ApplicationForm, context, options as never) as never
    },
  })
}
