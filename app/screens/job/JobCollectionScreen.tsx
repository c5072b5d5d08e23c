/*
 * Lists a fixed set of jobs, given by their keys. Unlike CompanyJobsScreen it hands the list no
 * way to get more, as the keys already name everything there is to show. A press opens the job and
 * records the press.
 */
import { observer } from "mobx-react-lite"
import { useJobs } from "@/hooks/data/DataHooksIndex"
import { useDetailScreenListLayout } from "@/hooks/list/useDetailScreenListLayout"
import type { Job } from "@/models/job/JobModel"
import { JobList } from "@/modules/ModulesIndex"
import { usePush } from "@/utils/navigation/usePush"

type JobCollectionScreenProps = { jobKeys: string[]; selectedLocationKey?: string }

export const JobCollectionScreen = observer(({ jobKeys, selectedLocationKey }: JobCollectionScreenProps) => {
  const { jobs, getJobs, status } = useJobs(jobKeys)
  const push = usePush()
  const open = (job: Job) => {
    // The location goes along, so that the job's screen can look it up among the job's locations
    // and show it as selected.
    push("jobScreen", { jobKey: job.key, selectedLocationKey })
    void job.record({ element: "crd", action: "opn", target: "job", context: "job_lst_scrn" })
  }
  return (
    <JobList
      jobs={jobs}
      getJobs={() => void getJobs()}
      status={status}
      onJobPress={open}
      {...useDetailScreenListLayout()}
    />
  )
})
