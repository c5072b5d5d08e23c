import { useEffect, useState } from "react"
import { observer } from "mobx-react-lite"
import { useCompanyJobs } from "@/hooks/data/DataHooksIndex"
import { useDetailScreenListLayout } from "@/hooks/list/useDetailScreenListLayout"
import type { Job } from "@/models/job/JobModel"
import { JobList } from "@/modules/ModulesIndex"
import { usePush } from "@/utils/navigation/usePush"
import { useEvent } from "@/utils/useEvent"

const PAGE_SIZE = 20

export const CompanyJobsScreen = observer(({ companyKey }: { companyKey: string }) => {
  const [limit, setLimit] = useState(PAGE_SIZE)
  const { companyJobs, getCompanyJobs, getJobsByCompanyStatus } = useCompanyJobs(companyKey, { limit })
  const push = usePush()

  const getAll = useEvent(() => void getCompanyJobs(true))
  useEffect(() => {
    if (limit > PAGE_SIZE) getAll()
  }, [limit, getAll])

  const getMore = () => {
    if (getJobsByCompanyStatus === "error") getAll()
    else if (getJobsByCompanyStatus === "done" && companyJobs.length >= limit) setLimit(limit + PAGE_SIZE)
  }
  const open = (job: Job) => {
    push("jobScreen", { jobKey: job.key })
    void job.record({ element: "crd", action: "opn", target: "job", context: "comp_jobs_scrn" })
  }
  return (
    <JobList
      jobs={companyJobs}
      getJobs={() => void getCompanyJobs()}
      getMoreJobs={getMore}
      status={getJobsByCompanyStatus}
      onJobPress={open}
      {...useDetailScreenListLayout()}
    />
  )
})
