import { ActionIcon } from "@/components/button/ActionIcon"
import type { ActionItem } from "@/components/cover-image-header/actions/ActionItem"
import type { Job } from "@/models/job/JobModel"
import { useRecordContext } from "@/utils/records/useRecordContext"

/** What a student can do with a job, for its card's menu and its screen's header. */
export const useJobActions = (job: Job): ActionItem[] => {
  const context = useRecordContext()
  return [
    {
      icon: ActionIcon.Save,
      toggled: job.saved,
      tx: "career.job-details.action.save",
      onPress: () => void job.toggleSaved(),
    },
    {
      icon: ActionIcon.Share,
      tx: "career.job-details.action.share",
      onPress: () => void job.share(context),
    },
  ]
}
