import { observer } from "mobx-react-lite"
import { Box } from "@/components/box/Box"
import { EmploymentTypeBadge } from "@/components/company/EmploymentTypeBadge"
import { FeedCard } from "@/components/feed-card/FeedCard"
import { FeedCardCover } from "@/components/feed-card/FeedCardCover"
import { FeedCardHeader } from "@/components/feed-card/FeedCardHeader"
import type { CardPressableProps } from "@/components/pressable/CardPressable"
import { translate } from "@/i18n/I18nIndex"
import type { Job } from "@/models/job/JobModel"
import { usePush } from "@/utils/navigation/usePush"
import { JobCardActionMenuButton } from "./JobCardActionMenuButton"
import {
  JOB_FEED_CARD_COVER_IMG_HEIGHT,
  JOB_FEED_CARD_COVER_IMG_WIDTH,
  JOB_WITH_COHOSTS_FEED_CARD_HEIGHT,
} from "./jobCardLayout"

export type JobFeedCardProps = Omit<CardPressableProps, "aria-label" | "children"> & { job: Job }

/** A job in the home feed, soon after it was published. */
export const JobFeedCard = observer(({ job, ...rest }: JobFeedCardProps) => {
  const push = usePush()
  const { key, title, companyKey, companyName } = job

  return (
    <FeedCard
      aria-label={`${title}, ${companyName}`}
      minHeight={JOB_WITH_COHOSTS_FEED_CARD_HEIGHT}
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
        width={JOB_FEED_CARD_COVER_IMG_WIDTH}
        height={JOB_FEED_CARD_COVER_IMG_HEIGHT}
        saved={job.saved}
        onToggleSaved={() => void job.toggleSaved()}
      />
      <Box flexDirection="row" aria-hidden pointerEvents="none">
        <EmploymentTypeBadge employmentType={job.employmentType} size="md" />
      </Box>
    </FeedCard>
  )
})
