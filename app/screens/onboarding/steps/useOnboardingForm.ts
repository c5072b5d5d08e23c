/*
 * Sets up a react-hook-form form with a yup schema and ties it to the onboarding store. The
 * selected node supplies the validation context, and the store's selection and creation status are
 * reset when the form goes away.
 */
import { useEffect } from "react"
import { type DefaultValues, type FieldValues, useForm } from "react-hook-form"
import type { AnyObjectSchema } from "yup"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { resolverOf } from "@/utils/forms/resolverOf"
import { useFormChange } from "@/utils/forms/useFormChange"
import { useEvent } from "@/utils/useEvent"

type Context = { isSegmentationTypeYear: boolean }

/** A form around the steps. `Answers` is what a valid form submits. The next form starts afresh. */
export const useOnboardingForm = <Fields extends FieldValues, Answers>(
  schema: AnyObjectSchema,
  defaultValues: DefaultValues<Fields>,
) => {
  const rootStore = useStores()
  const { config } = rootStore.onboardingStore.selectedZyrNode
  const startAfresh = useEvent(() => {
    rootStore.onboardingStore.selectZyrNode()
    rootStore.onboardingStore.resetCreateUserStatus()
  })
  // Nothing happens on mount; the work is in the returned cleanup, so leaving the form is what
  // clears the store.
  useEffect(() => () => startAfresh(), [startAfresh])

  // A selected node without a config counts as not divided by year, as `undefined === "year"` is
  // false.
  const form = useForm<Fields, Context, Answers>({
    defaultValues,
    resolver: resolverOf(schema),
    context: { isSegmentationTypeYear: config?.segmentationType === "year" },
  })
  useFormChange(form, rootStore.onboardingStore.resetCreateUserStatus)
  return form
}
