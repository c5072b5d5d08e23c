import { forwardRef } from "react"
import { type RegisterOptions, useController } from "react-hook-form"
import { Input, type InputHandle, type InputProps } from "@/components/input/Input"
import { InputArea } from "@/components/input/InputArea"

export type FormFieldProps = InputProps & { name: string; rules?: RegisterOptions }

/** A text input for a field of the form around it. */
export const FormField = forwardRef<InputHandle, FormFieldProps>(
  ({ name, rules, defaultValue = "", onChangeText, onBlur, multiline = false, ...rest }, ref) => {
    const { field, fieldState, formState } = useController({ name, rules, defaultValue })
    const FieldInput = multiline ? InputArea : Input
    return (
      <FieldInput
        ref={ref}
        error={formState.isSubmitted ? fieldState.error?.message : undefined}
        onChangeText={(text) => {
          field.onChange(text)
          onChangeText?.(text)
        }}
        onBlur={(event) => {
          field.onBlur()
          onBlur?.(event)
        }}
        // What a server has left empty would set the input free of the form.
        value={field.value ?? ""}
        {...rest}
      />
    )
  },
)
FormField.displayName = "FormField"
