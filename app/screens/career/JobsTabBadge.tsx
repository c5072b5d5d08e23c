import { observer } from "mobx-react-lite"
import { NotificationBadge } from "@/components/notification-badge/NotificationBadge"
import { useStores } from "@/models/root-store/RootStoreIndex"

/** Counts the jobs that are new to the student, until they are looked at. */
export const JobsTabBadge = observer(() => {
  const { feedJobs, persistedLastJobsVisitDate, visitedJobsTab } = useStores().jobStore
  // By the visit before: the current one already counts as a look at all of them.
  const newJobs = visitedJobsTab ? [] : feedJobs.filter((job) => job.isNew(persistedLastJobsVisitDate))
  return <NotificationBadge count={newJobs.length} marginTop="s" marginRight="s" />
})
