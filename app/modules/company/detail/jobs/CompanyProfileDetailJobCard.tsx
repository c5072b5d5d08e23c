/*
 * Shows one job on its company's page, and opens the job's screen when pressed. The company's name
 * is hidden, since the page already shows it.
 */
import { observer } from "mobx-react-lite"
import { JobCard } from "@/components/ComponentsIndex"
import type { Job } from "@/models/job/JobModel"
import { usePush } from "@/utils/navigation/usePush"
import { useRecordContext } from "@/utils/records/useRecordContext"

type CompanyProfileDetailJobCardProps = { job: Job; removeSeparator: boolean }

export const CompanyProfileDetailJobCard = observer(
  ({ job, removeSeparator }: CompanyProfileDetailJobCardProps) => {
    const push = usePush()
    const context = useRecordContext()
    // Navigation comes first and the record isn't awaited, so the screen opens without waiting for
    // it. It is recorded on the job, not on the company.
    const open = () => {
      push("jobScreen", { jobKey: job.key })
      void job.record({ action: "opn", element: "crd", context })
    }
    return (
      <JobCard
        job={job}
        hideCompanyName
        removeSeparator={removeSeparator}
        paddingHorizontal={undefined}
        paddingBottom={undefined}
        minHeight={undefined}
        onPress={open}
      />
    )
  },
)
