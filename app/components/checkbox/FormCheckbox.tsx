import { forwardRef, useEffect, useRef } from "react"
import { type RegisterOptions, useController, useFormContext } from "react-hook-form"
import { useEvent } from "@/utils/useEvent"
import { LabeledCheckbox, type LabeledCheckboxHandle, type LabeledCheckboxProps } from "./LabeledCheckbox"

export type FormCheckboxProps = Omit<LabeledCheckboxProps, "value"> & {
  name: string
  rules?: RegisterOptions
  defaultValue?: boolean
}

/** A checkbox row for a field of the form around it. */
export const FormCheckbox = forwardRef<LabeledCheckboxHandle, FormCheckboxProps>(
  ({ name, rules, defaultValue, onValueChange, ...rest }, ref) => {
    const { field, fieldState, formState } = useController({ name, rules, defaultValue })
    const { getValues } = useFormContext()

    // Lists reuse their rows: what the row showed for another field must not go on to this one.
    const shownName = useRef(name)
    const showStoredValue = useEvent(() => field.onChange(getValues(name)))
    useEffect(() => {
      if (shownName.current === name) return
      shownName.current = name
      showStoredValue()
    }, [name, showStoredValue])

    return (
      <LabeledCheckbox
        ref={ref}
        error={formState.isSubmitted ? fieldState.error?.message : undefined}
        {...rest}
        value={field.value}
        onValueChange={(value) => {
          field.onChange(value)
          onValueChange?.(value)
        }}
      />
    )
  },
)
FormCheckbox.displayName = "FormCheckbox"
