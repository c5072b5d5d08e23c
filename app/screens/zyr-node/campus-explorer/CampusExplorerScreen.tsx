/*
 * Gives the campus browser a screen and header of its own, and logs the view under the same name
 * as the tab does.
 */
import { DetailHeader, Screen } from "@/components/ComponentsIndex"
import { useViewLogger } from "@/utils/logger/LoggerIndex"
import { CampusBrowser } from "./CampusBrowser"

export const CampusExplorerScreen = () => {
  useViewLogger("campus_explorer")
  return (
    <Screen>
      <DetailHeader headerText="Campus explorer" hasChin />
      <CampusBrowser />
    </Screen>
  )
}
