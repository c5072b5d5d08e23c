/*
 * Chooses what to show in place of results: skeletons while a search is pending, an error view
 * that can repeat the search, or else the department carousel.
 */
import { observer } from "mobx-react-lite"
import { Box, CardSkeleton, NoDataView } from "@/components/ComponentsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { DepartmentCarousel } from "./DepartmentCarousel"

const SKELETONS = [0, 1, 2, 3, 4]

/** Fills the search while it has no result to show. */
export const AppSearchEmptyState = observer(() => {
  // Without `isDirty`, a status left from an earlier search doesn't matter and the carousel shows.
  const { isDirty, searchAppStatus, searchString, searchApp } = useStores().searchResultStore

  if (isDirty && searchAppStatus === "pending") {
    return (
      <Box>
        {SKELETONS.map((index) => (
          <CardSkeleton key={index} index={index} />
        ))}
      </Box>
    )
  }
  if (isDirty && searchAppStatus === "error") {
    return <NoDataView status="error" refresher={() => void searchApp(searchString)} />
  }
  return <DepartmentCarousel />
})
