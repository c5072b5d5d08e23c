import { useFormContext, useFormState } from "react-hook-form"

/** The error of a field, once the form has been submitted. */
export const useFieldError = (name: string) => {
  const { getFieldState } = useFormContext()
  const formState = useFormState({ name })
  const { error } = getFieldState(name, formState)
  // A group whose boxes begin with a digit passes for a list, which has its own error at its root.
  const message: unknown = error?.message ?? error?.root?.message
  return formState.isSubmitted && typeof message === "string" ? message : undefined
}
