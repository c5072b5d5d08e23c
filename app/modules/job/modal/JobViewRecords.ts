import { observer } from "mobx-react-lite"
import { isFullJob, type Job } from "@/models/job/JobModel"
import { useDetailRecord } from "@/utils/records/useDetailRecord"

/** Records that the student sees a job, from when its details are there. Each job needs one of its own. */
export const JobViewRecords = observer(({ job }: { job: Job }) => {
  useDetailRecord(job.viewRecordData, [isFullJob(job)])
  return null
})
