import { CompanyMap, JobMap } from "@/modules/ModulesIndex"
import { CompanyFeedContainer } from "../feed/CompanyFeedContainer"
import { JobFeed } from "../feed/JobFeed"

/** What the tabs of the career explorer differ in. */
export const careerTabs = {
  company: { route: "companiesTab", Feed: CompanyFeedContainer, Map: CompanyMap },
  job: { route: "jobsTab", Feed: JobFeed, Map: JobMap },
} as const
