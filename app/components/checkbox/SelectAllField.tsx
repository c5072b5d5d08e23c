import { useGroupValidation } from "@/components/form/useGroupValidation"
import { LabeledCheckbox } from "./LabeledCheckbox"
import { useSelectAll } from "./useSelectAll"

type SelectAllFieldProps = { name: string; fieldNames: readonly string[] }

/** Heads a long list of checkboxes that belong to one field of the form around it. */
export const SelectAllField = ({ name, fieldNames }: SelectAllFieldProps) => {
  const [allSelected, selectAll] = useSelectAll(name, fieldNames)
  const validate = useGroupValidation(name)
  return (
    <LabeledCheckbox
      labelTx="checkbox.select-all"
      value={allSelected}
      marginBottom="relatedContentMargin"
      hitSlop={12}
      onValueChange={(value) => {
        selectAll(value)
        validate()
      }}
    />
  )
}
