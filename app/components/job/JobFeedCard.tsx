/*
 * Draws a job as a feed card, with the company in the header, the cover picture below it and a
 * badge for the employment type. A press on the card pushes the job's screen and a press on the
 * header the company's profile, while the menu button and the save toggle work on the same job
 * model. As an observer it draws again when a value it has read from the job changes, such as
 * `saved` after a toggle.
 */
import { observer } from "mobx-react-lite"
import { Box } from "@/components/box/Box"
import { EmploymentTypeBadge } from "@/components/company/EmploymentTypeBadge"
import { FeedCard } from "@/components/feed-card/FeedCard"
import { FeedCardCover } from "@/components/feed-card/FeedCardCover"
import { FeedCardHeader } from "@/components/feed-card/FeedCardHeader"
import { useFeedCardLayout } from "@/components/feed-card/useFeedCardLayout"
import type { CardPressableProps } from "@/components/pressable/CardPressable"
import { translate } from "@/i18n/I18nIndex"
import type { Job } from "@/models/job/JobModel"
import { usePush } from "@/utils/navigation/usePush"
import { JobCardActionMenuButton } from "./JobCardActionMenuButton"

/**
 * The card sets `aria-label` and `children` itself. The other props are spread after its own, so
 * an `onPress` from the caller replaces the jump to the job's screen.
 */
export type JobFeedCardProps = Omit<CardPressableProps, "aria-label" | "children"> & { job: Job }

/** A job in the home feed, soon after it was published. */
export const JobFeedCard = observer(({ job, ...rest }: JobFeedCardProps) => {
  const push = usePush()
  const { cover, heightWithCohosts } = useFeedCardLayout()
  const { key, title, companyKey, companyName } = job

  return (
    <FeedCard
      aria-label={`${title}, ${companyName}`}
      minHeight={heightWithCohosts}
      onPress={() => push("jobScreen", { jobKey: key })}
      title={title}
      header={
        <FeedCardHeader
          name={companyName}
          avatar={{ source: job.companyLogo.get("sm"), recyclingKey: companyKey }}
          event={translate("home-feed-screen.card-title.job.published", { mockCompanyName: "" })}
          age={job.timeSincePublished}
          onPress={() => push("companyProfile", { companyKey })}
          menuButton={<JobCardActionMenuButton job={job} />}
        />
      }
      {...rest}
    >
      <FeedCardCover
        source={job.coverImage.get("xl")}
        recyclingKey={key}
        {...cover}
        saved={job.saved}
        onToggleSaved={() => void job.toggleSaved()}
      />
      <Box flexDirection="row" aria-hidden pointerEvents="none">
        <EmploymentTypeBadge employmentType={job.employmentType} size="md" />
      </Box>
    </FeedCard>
  )
})
