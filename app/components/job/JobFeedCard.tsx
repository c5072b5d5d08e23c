import { observer } from "mobx-react-lite"
import { activityFeedCardStyles } from "@/components/activity/activityCardLayout"
import { Box } from "@/components/box/Box"
import { ActionButton } from "@/components/button/ActionButton"
import { ActionIcon } from "@/components/button/ActionIcon"
import { EmploymentTypeBadge } from "@/components/company/EmploymentTypeBadge"
import { FeedCardHeader } from "@/components/feed-card/FeedCardHeader"
import { Image } from "@/components/image/Image"
import { CardPressable, type CardPressableProps } from "@/components/pressable/CardPressable"
import { Text } from "@/components/text/Text"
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
    <CardPressable
      aria-label={`${title}, ${companyName}`}
      minHeight={JOB_WITH_COHOSTS_FEED_CARD_HEIGHT}
      paddingHorizontal="screenPadding"
      paddingVertical="listItemPadding"
      justifyContent="space-between"
      onPress={() => push("jobScreen", { jobKey: key })}
      {...rest}
    >
      <FeedCardHeader
        name={companyName}
        avatar={{ source: job.companyLogo.get("sm"), recyclingKey: companyKey }}
        event={translate("home-feed-screen.card-title.job.published", { mockCompanyName: "" })}
        age={job.timeSincePublished}
        onPress={() => push("companyProfile", { companyKey })}
        menuButton={<JobCardActionMenuButton job={job} />}
      />
      <Box aria-hidden pointerEvents="none">
        <Text variant="bodyMd" color="textPrimary" lineHeight={20.8} text={title} numberOfLines={1} />
      </Box>
      <Box pointerEvents="box-none">
        <Box aria-hidden pointerEvents="none">
          <Image
            source={job.coverImage.get("xl")}
            recyclingKey={key}
            width={JOB_FEED_CARD_COVER_IMG_WIDTH}
            height={JOB_FEED_CARD_COVER_IMG_HEIGHT}
            borderRadius="s"
          />
        </Box>
        <ActionButton
          icon={ActionIcon.Save}
          toggled={job.saved}
          onPress={() => void job.toggleSaved()}
          style={activityFeedCardStyles.saveButton}
        />
      </Box>
      <Box flexDirection="row" aria-hidden pointerEvents="none">
        <EmploymentTypeBadge employmentType={job.employmentType} size="md" />
      </Box>
    </CardPressable>
  )
})
