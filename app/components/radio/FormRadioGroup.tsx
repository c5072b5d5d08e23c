import { useController } from "react-hook-form"
import { RadioGroup, type RadioGroupProps } from "./RadioGroup"

export type FormRadioGroupProps<Value> = Omit<RadioGroupProps<Value>, "error"> & {
  name: string
  defaultValue?: Value
}

/** A radio group for a field of the form around it. `selectedValue` shows while the field is empty. */
export const FormRadioGroup = <Value,>(props: FormRadioGroupProps<Value>) => {
  const { name, defaultValue, selectedValue, onValueChange, ...rest } = props
  const { field, fieldState } = useController({ name, defaultValue })
  return (
    <RadioGroup
      {...rest}
      error={fieldState.error?.message}
      selectedValue={field.value || selectedValue}
      onValueChange={(value: Value) => {
        onValueChange?.(value)
        field.onChange(value)
      }}
    />
  )
}
