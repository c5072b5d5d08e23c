import { observer } from "mobx-react-lite"
import { IconButton } from "@/components/button/IconButton"
import { useMenu } from "@/components/menu/useMenu"
import type { Job } from "@/models/job/JobModel"
import { useJobActions } from "./useJobActions"

/** Opens the menu of a job's card. */
export const JobCardActionMenuButton = observer(({ job }: { job: Job }) => (
  <IconButton name="ellipsis-vertical" onPress={useMenu({ items: useJobActions(job) })} />
))
