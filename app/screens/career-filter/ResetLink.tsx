import { useFormContext } from "react-hook-form"
import { observer } from "mobx-react-lite"
import { PressableText } from "@/components/ComponentsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { getCareerFilterForm } from "@/modules/career-filter/getCareerFilterForm"

/** Empties the form while a filter is set. That filter stays until the form is applied. */
export const ResetLink = observer(() => {
  const { reset } = useFormContext()
  const { careerFilter, perkStore } = useStores()
  if (!careerFilter.hasSelections) return null

  return (
    <PressableText
      tx="career.filter.reset:button-text"
      alignSelf="flex-start"
      onPress={() => reset(getCareerFilterForm(perkStore.perkList))}
    />
  )
})
