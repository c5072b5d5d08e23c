import { Screen } from "@/components/ComponentsIndex"
import { AppSearchScreen } from "@/modules/ModulesIndex"
import { useViewLogger } from "@/utils/logger/LoggerIndex"
import { CampusBrowser } from "./CampusBrowser"

/** Stands in for the career tab of students whose school has no career features. */
export const CampusExplorerTab = () => {
  useViewLogger("campus_explorer")
  return (
    <AppSearchScreen tab="career">
      <Screen>
        <CampusBrowser />
      </Screen>
    </AppSearchScreen>
  )
}
