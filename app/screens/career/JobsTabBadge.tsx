import { useState } from "react"
import { observer } from "mobx-react-lite"
import { NotificationBadge } from "@/components/notification-badge/NotificationBadge"
import { useStores } from "@/models/root-store/RootStoreIndex"

/** Counts the jobs that are new to the student, until they are looked at. */
export const JobsTabBadge = observer(() => {
  const { jobStore } = useStores()
  // The visit that shows the badge already makes them known.
  const [count] = useState(jobStore.unglancedJobCount)
  return <NotificationBadge count={jobStore.visitedJobsTab ? 0 : count} marginTop="s" marginRight="s" />
})
