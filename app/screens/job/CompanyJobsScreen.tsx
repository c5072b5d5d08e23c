/*
 * Lists one company's jobs and fetches more as the list asks for them. It pages by raising a
 * limit: the hook and `getMore` share the limit through a ref.
 */
import { useRef } from "react"
import { observer } from "mobx-react-lite"
import { useCompanyJobs } from "@/hooks/data/DataHooksIndex"
import { useDetailScreenListLayout } from "@/hooks/list/useDetailScreenListLayout"
import type { Job } from "@/models/job/JobModel"
import { JobList } from "@/modules/ModulesIndex"
import { usePush } from "@/utils/navigation/usePush"

const PAGE_SIZE = 20

export const CompanyJobsScreen = observer(({ companyKey }: { companyKey: string }) => {
  // A ref, so that raising the limit causes no render of its own and the new value is in place
  // before the next request.
  const limitRef = useRef(PAGE_SIZE)
  const { companyJobs, getCompanyJobs, getJobsByCompanyStatus } = useCompanyJobs(companyKey, { limitRef })
  const push = usePush()

  const getMore = async () => {
    // A list that fills its limit may have more behind it: 20 jobs at a limit of 20 raise it to
    // 40. If 33 then come, the list has ended and nothing is fetched. After an error the request
    // is repeated with the limit unchanged.
    const isFull = getJobsByCompanyStatus === "done" && companyJobs.length >= limitRef.current
    if (isFull) limitRef.current += PAGE_SIZE
    return isFull || getJobsByCompanyStatus === "error" ? getCompanyJobs(true) : undefined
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
