/*
 * Draws the checkbox that selects all offer categories or none. Its value comes from useSelectAll
 * rather than from a form field of its own.
 */
import { observer } from "mobx-react-lite"
import { LabeledCheckbox } from "@/components/ComponentsIndex"
import { useSelectAll } from "@/components/checkbox/useSelectAll"
import { useGroupValidation } from "@/components/form/useGroupValidation"
import { useStores } from "@/models/root-store/RootStoreIndex"

export const SelectAllField = observer(() => {
  const [allSelected, selectAll] = useSelectAll(
    "offerCategoryKeys",
    useStores().offerCategoryStore.offerCategoryKeys,
  )
  const validate = useGroupValidation("offerCategoryKeys")
  return (
    <LabeledCheckbox
      labelTx="checkbox.select-all"
      value={allSelected}
      marginBottom="relatedContentMargin"
      hitSlop={12}
      onValueChange={(value) => {
        // Set before validating, so that the check runs on the new ticks.
        selectAll(value)
        validate()
      }}
    />
  )
})
