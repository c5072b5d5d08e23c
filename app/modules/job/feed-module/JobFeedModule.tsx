/*
 * Shows a carousel of jobs in the home feed and follows which of them are seen. The carousel
 * reports the cards that come into and go out of view; from this the jobs get their impressions
 * and the store the keys of those in view. Whether the module itself is in view is read from
 * `jobStore`, as the carousel knows only about its own cards.
 */
import { observer } from "mobx-react-lite"
import { useNavigation } from "@react-navigation/native"
import { ActionButton, Carousel } from "@/components/ComponentsIndex"
import { isViewTokenWithJob, useViewabilityHandler } from "@/hooks/HooksIndex"
import { translate } from "@/i18n/I18nIndex"
import type { Job } from "@/models/job/JobModel"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { FeedModuleFrame } from "@/modules/feed-module/FeedModuleFrame"
import { logger, useViewLogger } from "@/utils/logger/LoggerIndex"
import { RecordContextProvider } from "@/utils/records/RecordContextProvider"
import { useRecordContext } from "@/utils/records/useRecordContext"
import { VIEWABILITY_CONFIG } from "@/utils/records/viewabilityConfig"
import { JobAdCard } from "./JobAdCard"
import { JOB_FEED_MODULE_HEIGHT, JOB_FEED_MODULE_PADDING_VERTICAL, styles } from "./jobFeedModuleLayout"

type JobFeedModuleProps = { jobs: readonly Job[] }

const ExploreJobsButton = ({ jobCount }: { jobCount: number }) => {
  const navigation = useNavigation()
  const context = useRecordContext()
  const open = () => {
    // The target lies in nested navigators: the tab, its stack, then the explorer's own tab. If
    // the explorer isn't mounted yet, `initial: true` makes `jobsTab` its first screen, with no
    // other beneath.
    navigation.navigate("bottomTabs", {
      screen: "careerStack",
      params: { screen: "careerExplorer", params: { initial: true, screen: "jobsTab" } },
    })
    const metadata = { job_count: jobCount }
    void logger.record({ element: "btn_icn", action: "opn", target: "jobs", metadata, context })
  }
  return (
    <ActionButton
      icon="arrow-right-circle"
      aria-label={translate("list-module.filtered-jobs.title")}
      onPress={open}
    />
  )
}

const Module = observer(({ jobs }: JobFeedModuleProps) => {
  const { jobStore, accountService } = useStores()
  const context = useRecordContext()
  // Read while rendering, so the observer renders again when it changes and the view logger gets
  // the new value.
  const { jobAdsFeedModuleIsViewable } = jobStore
  useViewLogger("event_feed_job_ads", undefined, undefined, [jobAdsFeedModuleIsViewable])

  const recordJobs = useViewabilityHandler(({ changed, viewableItems }) => {
    // `changed` holds the cards that came or went, `viewableItems` those in view now. If a swipe
    // from jobs 1 and 2 leads to 2 and 3, `changed` has 1 and 3: only 3 gets an impression, and
    // the store is given 2 and 3.
    for (const { item, isViewable } of changed.filter(isViewTokenWithJob)) {
      // Asks the store at the time of the call, since the value read above belongs to the render
      // in which this function was made.
      if (!isViewable || !jobStore.jobAdsFeedModuleIsViewable) continue
      item.recordImpression({ element: "crd", context })
    }
    // Runs even while the module is out of view, when no impressions are recorded.
    jobStore.setViewableHomeFeedJobs(viewableItems.filter(isViewTokenWithJob).map(({ item }) => item.key))
  })

  return (
    <FeedModuleFrame
      titleTx="list-module.filtered-jobs.title"
      button={accountService.account?.hasCareerEnabled && <ExploreJobsButton jobCount={jobs.length} />}
      minHeight={JOB_FEED_MODULE_HEIGHT}
      paddingVertical={JOB_FEED_MODULE_PADDING_VERTICAL}
    >
      <Carousel
        data={jobs}
        renderItem={({ item, index }) => (
          <JobAdCard job={item} marginLeft={index > 0 ? "contentMarginSm" : undefined} />
        )}
        contentContainerStyle={styles.content}
        viewabilityConfig={VIEWABILITY_CONFIG}
        onViewableItemsChanged={recordJobs}
      />
    </FeedModuleFrame>
  )
})
Module.displayName = "JobFeedModule"

/** The home feed's row of jobs, with a way to all of them. */
export const JobFeedModule = (props: JobFeedModuleProps) => (
  <RecordContextProvider context={["job", "crsl"]}>
    <Module {...props} />
  </RecordContextProvider>
)
