/*
 * Binds a text field to React Hook Form by name, passing each change and blur to the form first
 * and then to the caller's own handler.
 */
import { forwardRef } from "react"
import type { TextInput } from "react-native"
import { type RegisterOptions, useController } from "react-hook-form"
import { TextField } from "@/components/ComponentsIndex"
import type { TextFieldProps } from "@/components/input/TextField"

type SupportFormInputProps = TextFieldProps & { name: string; rules?: RegisterOptions }

/** A bare text field for a field of the form around it. */
export const SupportFormInput = forwardRef<TextInput, SupportFormInputProps>(
  ({ name, rules, defaultValue = "", onChangeText, onBlur, ...rest }, ref) => {
    // Without a control prop, useController takes the form from the nearest FormProvider, so this
    // can't be used outside one.
    const { field } = useController({ name, rules, defaultValue })
    // The ref is the caller's and field.ref stays unused, so the form can't focus this field by
    // itself.
    return (
      <TextField
        {...rest}
        ref={ref}
        value={field.value}
        onChangeText={(text) => {
          field.onChange(text)
          onChangeText?.(text)
        }}
        onBlur={(event) => {
          field.onBlur()
          onBlur?.(event)
        }}
      />
    )
  },
)
SupportFormInput.displayName = "SupportFormInput"
