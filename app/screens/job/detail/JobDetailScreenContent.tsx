/*
 * Lays out a job under its cover image, with badges, actions and, at the bottom, the job's
 * buttons. The job comes from the screen's provider, so the header actions can find it without
 * props. It may be partial at first: the buttons wait for the full job.
 */
import { useRef } from "react"
import type { View } from "react-native"
import { observer } from "mobx-react-lite"
import { CoverImageHeaderActions, getEmploymentTypeSpecs, Screen } from "@/components/ComponentsIndex"
import type { BadgeProps } from "@/components/badge/Badge"
import { useJobActions } from "@/components/job/useJobActions"
import { isFullJob, type Job } from "@/models/job/JobModel"
import type { JobDetailProps } from "@/modules/job/detail/JobDetail"
import { CoverImageScroller, JobButtonStack, JobDetail, useScreenJob } from "@/modules/ModulesIndex"
import { useDetailRecord } from "@/utils/records/useDetailRecord"

/**
 * The scroller takes a component and not an element, so this one reads the job itself. That also
 * gives the hook a component to run in.
 */
const JobDetailScreenActions = observer(() => (
  <CoverImageHeaderActions actions={{ items: useJobActions(useScreenJob()) }} />
))
// The arrow function inside `observer` has no name of its own to show in developer tools.
JobDetailScreenActions.displayName = "JobDetailScreenActions"

/**
 * The employment type comes first, in the colours of its kind. The work model follows if the job
 * asks for it, so the result holds one badge or two.
 */
const getBadges = ({ employmentType, showWorkModelBadge, workModelLabel }: Job): BadgeProps[] => {
  const { labelTx, labelColor, backgroundColor } = getEmploymentTypeSpecs(employmentType)
  const badge = { labelTx, labelColorOverride: labelColor, backgroundColorOverride: backgroundColor }
  return showWorkModelBadge ? [badge, { variant: "secondary", label: workModelLabel }] : [badge]
}

type JobDetailScreenContentProps = Pick<JobDetailProps, "selectedLocation" | "retry">

export const JobDetailScreenContent = observer((props: JobDetailScreenContentProps) => {
  const job = useScreenJob()
  // Both refs go to the scroller and to the detail below, which thereby share the same title and
  // subtitle views.
  const titleRef = useRef<View>(null)
  const subtitleRef = useRef<View>(null)
  // The dependency turns from false to true when the full job replaces a partial one.
  useDetailRecord(job.viewRecordData, [isFullJob(job)])

  return (
    <Screen>
      <CoverImageScroller
        coverImg={job.coverImage.get("xl")}
        title={job.title}
        titleRef={titleRef}
        subtitle={job.companyName}
        subtitleRef={subtitleRef}
        badges={getBadges(job)}
        ActionsComponent={JobDetailScreenActions}
      >
        <JobDetail {...{ job, titleRef, subtitleRef }} {...props} />
      </CoverImageScroller>
      {isFullJob(job) && <JobButtonStack job={job} />}
    </Screen>
  )
})
