import { useGroupValidation } from "@/components/form/useGroupValidation"
import { FormCheckbox } from "./FormCheckbox"

type GroupCheckboxProps = { group: string; optionKey: string; label: string }

/** One of many checkboxes that belong to one field of the form around them. */
export const GroupCheckbox = ({ group, optionKey, label }: GroupCheckboxProps) => (
  <FormCheckbox
    name={`${group}.${optionKey}`}
    label={label}
    marginVertical="relatedContentMarginSm"
    hitSlop={14}
    onValueChange={useGroupValidation(group)}
  />
)
