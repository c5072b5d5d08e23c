/*
 * Sets up the companies and jobs tabs. It takes no props, so memo keeps a render of the screen
 * around it from reaching the tabs. The jobs tab is lazy, while its badge is drawn apart from the
 * tab's content.
 */
import { memo } from "react"
import { ExplorerTabs } from "@/modules/ModulesIndex"
import { CompaniesTab } from "./CompaniesTab"
import { JobsTab } from "./JobsTab"
import { JobsTabBadge } from "./JobsTabBadge"

export const CareerBrowser = memo(() => (
  <ExplorerTabs
    tabs={[
      { name: "companiesTab", titleTx: "career.tab-title.companies", component: CompaniesTab },
      {
        name: "jobsTab",
        titleTx: "career.tab-title.jobs",
        component: JobsTab,
        options: { lazy: true, tabBarBadge: () => <JobsTabBadge /> },
      },
    ]}
  />
))
// The arrow function inside memo has no name of its own for React's developer tools.
CareerBrowser.displayName = "CareerBrowser"
