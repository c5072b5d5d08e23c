import { Box, Screen, SearchHeader } from "@/components/ComponentsIndex"
import { AppSearchScreen } from "@/modules/placeholders"
import { useViewLogger } from "@/utils/logger/LoggerIndex"
import { CampusBrowser } from "./CampusBrowser"

/** Stands in for the career tab of students whose school has no career features. */
export const CampusExplorerTab = () => {
  useViewLogger("campus_explorer")
  return (
    <AppSearchScreen tab="career">
      <Screen>
        <SearchHeader removeBorder>
          <Box flex={1} />
        </SearchHeader>
        <CampusBrowser />
      </Screen>
    </AppSearchScreen>
  )
}
