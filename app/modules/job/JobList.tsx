/*
 * Turns jobs into the props of a list, with presses, refreshing, an empty state and the recording
 * of rows that come into view. With `getMoreJobs` they go to a scroller that fetches further
 * pages, otherwise to a plain list.
 */
import { observer } from "mobx-react-lite"
import { JobCard, List } from "@/components/ComponentsIndex"
import { InfiniteScroller } from "@/components/list/InfiniteScroller"
import type { ListProps } from "@/components/list/List"
import { useJobListRecorder } from "@/hooks/HooksIndex"
import type { PageOutcome } from "@/models/helpers/status"
import type { Job } from "@/models/job/JobModel"
import { VIEWABILITY_CONFIG } from "@/utils/records/viewabilityConfig"

export type JobListProps = Omit<ListProps<Job>, "data" | "renderItem" | "refresher"> & {
  jobs: readonly Job[]
  getJobs?: () => unknown
  /** What a pull calls first. Unless it returns something, `getJobs` follows. */
  refreshJobs?: () => unknown
  /**
   * Called after the fetch has started, not once it is done. Given alone it does nothing, as the
   * refresher needs `refreshJobs` or `getJobs`.
   */
  onRefresh?: () => void
  /** Gets the next page, for lists that have several. */
  getMoreJobs?: () => Promise<PageOutcome>
  onJobPress: (job: Job) => void
}

export const JobList = observer(
  ({ jobs, getJobs, refreshJobs, onRefresh, getMoreJobs, onJobPress, ...rest }: JobListProps) => {
    const { jobListRecorder } = useJobListRecorder("job_lst")
    const refresh = () => {
      // A promise is truthy, so an async `refreshJobs` keeps `getJobs` from running, whatever it
      // resolves to.
      if (!refreshJobs?.()) getJobs?.()
      onRefresh?.()
    }
    const props: ListProps<Job> = {
      data: jobs,
      renderItem: ({ item, index }) => (
        <JobCard job={item} removeSeparator={index === 0} onPress={() => onJobPress(item)} />
      ),
      removeSeparator: true,
      refresher: refreshJobs || getJobs ? refresh : undefined,
      emptyState: { icon: "briefcase", tx: "career.jobs-screen.placeholder" },
      viewabilityConfig: VIEWABILITY_CONFIG,
      onViewableItemsChanged: jobListRecorder,
      ...rest,
    }
    return getMoreJobs ? <InfiniteScroller {...props} dataFetcher={getMoreJobs} /> : <List {...props} />
  },
)
