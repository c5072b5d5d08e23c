/*
 * Keeps the question form, checks its text and posts it through the store, then calls `onSent` if
 * that went well.
 */
import { yupResolver } from "@hookform/resolvers/yup"
import { useEffect, useRef } from "react"
import { Keyboard } from "react-native"
import { useForm } from "react-hook-form"
import { object, string } from "yup"
import { useOpenChange } from "@/hooks/useOpenChange"
import { translate } from "@/i18n/I18nIndex"
import type { QuestionStore } from "@/models/activity/QuestionStoreModel"

export const QUESTION_MAX_LENGTH = 200

/**
 * Trims first, so outer spaces don't count towards the 200. The messages are functions in order to
 * be translated when a check fails, not when the module loads.
 */
const schema = object({
  question: string()
    .trim()
    .max(QUESTION_MAX_LENGTH, () => translate("error.question.too-long"))
    .required(() => translate("error.question.empty")),
})

/** A question that could not be sent stays, to be sent again. */
export const useQuestionForm = (questionStore: QuestionStore, onSent: () => void) => {
  const form = useForm({ defaultValues: { question: "" }, resolver: yupResolver(schema) })
  useOpenChange(form.formState.isDirty)

  const isShown = useRef(true)
  useEffect(() => {
    // Set here as well, because React's strict mode runs the cleanup and the effect once more,
    // which would leave it false.
    isShown.current = true
    return () => {
      isShown.current = false
    }
  }, [])

  const post = async ({ question }: { question: string }) => {
    // A second press during the sending would post the question twice.
    if (questionStore.postQuestionStatus === "pending") return
    Keyboard.dismiss()
    const outcome = await questionStore.postQuestion(question)
    // The dialog that is open by now may be another one.
    if (outcome === "done" && isShown.current) onSent()
  }
  return { form, send: () => form.handleSubmit(post)() }
}
