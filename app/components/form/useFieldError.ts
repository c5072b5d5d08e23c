import { useFormContext, useFormState } from "react-hook-form"

/** The error of a field, once the form has been submitted. */
export const useFieldError = (name: string) => {
  const { getFieldState } = useFormContext()
  const formState = useFormState({ name })
  const message: unknown = getFieldState(name, formState).error?.message
  return formState.isSubmitted && typeof message === "string" ? message : undefined
}
