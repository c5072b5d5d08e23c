/*
 * Fetches a job by its key and decides whether there is enough to show. A job already known in
 * part is shown while the rest loads, and the provider hands it to the content and its header
 * actions. Without one, a placeholder reports the request's status.
 */
import { observer } from "mobx-react-lite"
import { DetailHeader, NoDataView, Screen } from "@/components/ComponentsIndex"
import { useJob } from "@/hooks/data/DataHooksIndex"
import { isFullJob } from "@/models/job/JobModel"
import { JobDetailScreenProvider } from "@/modules/ModulesIndex"
import type { AnyParamList } from "@/utils/navigation/routes"
import { RecordContextProvider } from "@/utils/records/RecordContextProvider"
import { JobDetailScreenContent } from "./JobDetailScreenContent"

type JobDetailScreenProps = { route: { params: AnyParamList["jobScreen"] } }

export const JobDetailScreen = observer(({ route }: JobDetailScreenProps) => {
  const { jobKey, selectedLocationKey } = route.params
  const { job, getJob, status } = useJob(jobKey)

  // Offered after a failure alone, to the placeholder and the content alike, since a known job
  // stays on screen when its request fails.
  const retry = status === "error" ? () => void getJob() : undefined

  // A list may have brought a job that has been taken down since.
  if (!job || (status === "done" && !isFullJob(job))) {
    // The title saying that no job was found appears just when part of the job is known. With no
    // job at all, which includes the first load, the header has neither title nor border.
    return (
      <Screen>
        <DetailHeader
          headerTx={job ? "career.job-details.no-job-found:header-text" : undefined}
          removeBorder={!job}
        />
        <NoDataView status={status} icon="briefcase" tx="career.job-details.placeholder" refresher={retry} />
      </Screen>
    )
  }

  // The job is there from here on, though perhaps not in full. A location is looked up if the
  // opener named one.
  return (
    <RecordContextProvider context={["job", "detl", "scrn"]}>
      <JobDetailScreenProvider value={job}>
        <JobDetailScreenContent
          selectedLocation={selectedLocationKey ? job.locationByKey(selectedLocationKey) : null}
          retry={retry}
        />
      </JobDetailScreenProvider>
    </RecordContextProvider>
  )
})
