import { useFormContext } from "react-hook-form"
import { observer } from "mobx-react-lite"
import { PressableText } from "@/components/ComponentsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { usePristineOffersFilter } from "./usePristineOffersFilter"

/** Empties the form while a filter is set. That filter stays until the form is applied. */
export const ResetLink = observer(() => {
  const { reset } = useFormContext()
  const pristineFilter = usePristineOffersFilter()
  if (!useStores().offerStore.filter.hasSelections) return null

  return (
    <PressableText
      tx="offers.filter.reset:button-text"
      alignSelf="flex-start"
      onPress={() => reset(pristineFilter)}
    />
  )
})
