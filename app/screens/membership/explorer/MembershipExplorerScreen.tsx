import { Screen } from "@/components/ComponentsIndex"
import { AppSearchScreen } from "@/modules/ModulesIndex"
import { MembershipsScreenTabs } from "./MembershipsScreenTabs"

/** Memberships to find, and the student's own. */
export const MembershipExplorerScreen = () => (
  <AppSearchScreen tab="memberships">
    <Screen>
      <MembershipsScreenTabs />
    </Screen>
  </AppSearchScreen>
)
