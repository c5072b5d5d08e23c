/*
 * Reads the career filter from the store, has useData fetch it and shows its changed fields as
 * labels in a bar. Opening the bar hands the given context on to the filter screen.
 */
import { useNavigation } from "@react-navigation/native"
import { observer } from "mobx-react-lite"
import { FilterBar } from "@/components/ComponentsIndex"
import { useData } from "@/hooks/data/DataHooksIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import type { CareerFilterStackParamList } from "@/utils/navigation/routes"
import { SubjectAreaCountBadge } from "./SubjectAreaCountBadge"

/** Sums up the career filter above the companies or the jobs, and opens it. */
export const CareerFilterBar = observer(({ context }: CareerFilterStackParamList["careerFilter"]) => {
  const { key, dirtyFieldLabels, getFilter, getFilterStatus, hasSelections } = useStores().careerFilter
  const navigation = useNavigation()
  useData({ fetcher: getFilter, disableRefreshOnFocus: true })

  // A filter counts as loaded once it has a key. Fetching it again keeps the labels in place,
  // since the loading state needs both a missing key and a pending request.
  const isLoaded = key !== undefined
  return (
    <FilterBar
      labels={isLoaded ? dirtyFieldLabels : undefined}
      isFiltering={isLoaded && hasSelections}
      isLoading={!isLoaded && getFilterStatus === "pending"}
      onOpen={() => navigation.navigate("careerFilterStack", { screen: "careerFilter", params: { context } })}
    >
      <SubjectAreaCountBadge />
    </FilterBar>
  )
})
