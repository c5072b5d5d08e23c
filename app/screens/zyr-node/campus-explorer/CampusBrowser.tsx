import { ExplorerTabs } from "@/modules/ModulesIndex"
import { UserZyrNodeDepartments } from "./UserZyrNodeDepartments"
import { ZyrNodeNavigator } from "./explore/ZyrNodeNavigator"

/** Departments to discover: suggestions, and the whole tree below the student's school. */
export const CampusBrowser = () => (
  <ExplorerTabs
    tabs={[
      { name: "forYou", titleTx: "campus-explorer.for-you-tab.title", component: UserZyrNodeDepartments },
      { name: "explorer", titleTx: "campus-explorer.explor-tab.title", component: ZyrNodeNavigator },
    ]}
  />
)
