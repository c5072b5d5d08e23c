/*
 * Shows one button that opens the job's page or a mail to its contact, and records the press.
 * Whether `originalJobUrl` is filled decides the link, the label, the recorded target and the
 * interaction alike, so these have to change together.
 */
import { observer } from "mobx-react-lite"
import { ButtonStack } from "@/components/ComponentsIndex"
import type { ButtonStackProps } from "@/components/button/ButtonStack"
import { useLinker } from "@/hooks/linking/useLinker"
import type { FullJob } from "@/models/job/JobModel"
import { isSecondPress } from "@/platform/doublePress/isSecondPress"
import { useRecordContext } from "@/utils/records/useRecordContext"

export type JobButtonStackProps = Omit<ButtonStackProps, "children"> & { job: FullJob }

/** The one way to apply: on the company's site or, where it has no page for the job, by mail. */
export const JobButtonStack = observer(({ job, ...rest }: JobButtonStackProps) => {
  const context = useRecordContext()
  const { originalJobUrl, contactDetails } = job.details
  const address = contactDetails.email?.address
  // Hooks must run on every render, so this stands before the early return. The link may then read
  // `mailto:undefined`, but no button is there to open it.
  const openLink = useLinker(originalJobUrl || `mailto:${address}`)
  if (!originalJobUrl && !address) return null

  const apply = () => {
    if (isSecondPress()) return
    void job.record({
      element: "btn",
      action: "opn",
      target: originalJobUrl ? "job_url" : "job_eml",
      context,
    })
    void job.recordInteraction(originalJobUrl ? "visit_url" : "visit_mailto")
    // Neither record is awaited, so the link doesn't wait for them.
    void openLink()
  }

  return (
    <ButtonStack
      primaryCta={{
        tx: originalJobUrl
          ? "career.job-details.call-to-action.job-website:link-text"
          : "career.job-details.call-to-action.job-email:link-text",
        onPress: apply,
      }}
      {...rest}
    />
  )
})
