/*
 * Binds the jobs in the store to the shared career list and draws each as a card that opens its
 * job screen. The fetch, the refresh and the records of what is seen and pressed share one
 * context. The list reports viewable rows to the recorder, and a return from the map has the same
 * module record its impressions again.
 */
import { observer } from "mobx-react-lite"
import { JobCard } from "@/components/ComponentsIndex"
import { useJobListRecorder } from "@/hooks/HooksIndex"
import type { Job } from "@/models/job/JobModel"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { logger } from "@/utils/logger/LoggerIndex"
import { CareerFeed } from "./CareerFeed"
import type { CareerFeedProps } from "./CareerFeedProps"
import { CountLabel } from "./CountLabel"
import { useOpenCareerItem } from "./useOpenCareerItem"
import { useReturnToList } from "./useReturnToList"

const CONTEXT = "job_feed"

const JobRow = observer(({ job }: { job: Job }) => {
  // The date and the visited mark decide together: a job that is new since the last visit loses
  // its mark as soon as it has been opened.
  const { persistedLastJobsVisitDate } = useStores().jobStore
  const open = useOpenCareerItem(job, CONTEXT)
  return (
    <JobCard
      job={job}
      isNew={job.isNew(persistedLastJobsVisitDate) && !job.visited}
      removeSeparator
      onPress={() =>
        open((push) => {
          push("jobScreen", { jobKey: job.key })
          // Being inside the callback, this is skipped when a press merely highlights the
          // onboarding header, so a job that was not opened stays unvisited.
          job.setVisited()
        })
      }
    />
  )
})

/** The jobs that suit the career filter. */
export const JobFeed = observer(({ isVisible, ...rest }: CareerFeedProps) => {
  const { feedJobs, feedJobCountLabel, getJobFeed, getJobFeedStatus } = useStores().jobStore
  const { jobListRecorder, jobViewabilityModule } = useJobListRecorder(CONTEXT, "job-feed", [isVisible])
  useReturnToList(isVisible, () => jobViewabilityModule?.recordImpressions())

  const refresh = () => {
    void getJobFeed(CONTEXT, true)
    logger.recordUserAction("pull_to_refresh_job_search")
  }
  return (
    <CareerFeed
      data={feedJobs}
      status={getJobFeedStatus}
      renderItem={({ item }) => <JobRow job={item} />}
      countLabel={
        <CountLabel tx="career.job-list.count-label" count={feedJobCountLabel} status={getJobFeedStatus} />
      }
      dataFetcher={() => getJobFeed(CONTEXT)}
      refresher={refresh}
      emptyState={{ icon: "briefcase", tx: "career.job-list.placeholder" }}
      onViewableItemsChanged={jobListRecorder}
      {...rest}
    />
  )
})
