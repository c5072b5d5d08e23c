/*
 * Connects Select to react-hook-form when it has a name. The name decides between two components,
 * so useController, which needs a form around it, is called only for a named field. Choices and
 * blurs reach the form first and then the caller's own handlers.
 */
import { useController } from "react-hook-form"
import { holdByReference } from "@/components/form/holdByReference"
import { Select, type SelectProps } from "./Select"

type ControlledSelectProps<Item> = SelectProps<Item> & { name: string; defaultValue?: unknown }

const ControlledSelect = <Item,>(props: ControlledSelectProps<Item>) => {
  const { name, defaultValue, selectedValue, onValueChange, onBlur, ...rest } = props
  const { field, fieldState } = useController({ name, defaultValue })
  return (
    <Select
      {...rest}
      error={fieldState.error?.message}
      selectedValue={field.value || selectedValue}
      onValueChange={(value) => {
        // The form stores what holdByReference returns, while the caller's handler gets the value
        // as chosen.
        field.onChange(holdByReference(value))
        onValueChange?.(value)
      }}
      onBlur={() => {
        field.onBlur()
        onBlur?.()
      }}
    />
  )
}

export type FormSelectProps<Item> = SelectProps<Item> & { name?: string; defaultValue?: unknown }

/** A select for a field of the form around it; without a name, a select like any other. */
export const FormSelect = <Item,>({ name, defaultValue, ...rest }: FormSelectProps<Item>) =>
  name ? <ControlledSelect name={name} defaultValue={defaultValue} {...rest} /> : <Select {...rest} />
