/*
 * Draws an activity as a feed card with its host on top, then the start date, the cover and, if
 * there are any, the cohosts. Pressing the card opens the activity's details, and the button on
 * the cover saves the activity or takes that back. The date is hidden from screen readers because
 * the card's label already has it.
 */
import { observer } from "mobx-react-lite"
import { Box } from "@/components/box/Box"
import { FeedCard } from "@/components/feed-card/FeedCard"
import { FeedCardCover } from "@/components/feed-card/FeedCardCover"
import { useFeedCardLayout } from "@/components/feed-card/useFeedCardLayout"
import { Icon } from "@/components/icon/Icon"
import type { CardPressableProps } from "@/components/pressable/CardPressable"
import { Text } from "@/components/text/Text"
import type { Activity } from "@/models/activity/ActivityModel"
import { usePush } from "@/utils/navigation/usePush"
import { ActivityCohosts } from "./ActivityCohosts"
import { ActivityFeedCardHeader } from "./ActivityFeedCardHeader"

/**
 * The label and the content are made here from the activity. A caller may replace the rest, since
 * its props are spread after the card's own.
 */
export type ActivityFeedCardProps = Omit<CardPressableProps, "aria-label" | "children"> & {
  activity: Activity
}

/** An activity in the home feed, soon after it was published. */
export const ActivityFeedCard = observer(({ activity, ...rest }: ActivityFeedCardProps) => {
  const push = usePush()
  // Two least heights come with the cover's size, because the row of cohosts needs room that other
  // cards shouldn't keep empty.
  const { cover, height, heightWithCohosts } = useFeedCardLayout()
  const { key, title, coverImage, formattedStartDate, hasCohosts, isSaved } = activity

  return (
    <FeedCard
      aria-label={`${title}, ${formattedStartDate}`}
      minHeight={hasCohosts ? heightWithCohosts : height}
      onPress={() => push("activityDetail", { activityKey: key })}
      title={title}
      header={<ActivityFeedCardHeader activity={activity} />}
      {...rest}
    >
      <Box
        flexDirection="row"
        alignItems="center"
        gap="relatedContentMarginSm"
        aria-hidden
        pointerEvents="none"
      >
        <Icon name="calendar-days" size={20} />
        <Text variant="bodySm" text={formattedStartDate} />
      </Box>
      <FeedCardCover
        source={coverImage.get("xl")}
        recyclingKey={key}
        {...cover}
        saved={isSaved}
        onToggleSaved={() => void activity.toggleSaveActivity()}
      />
      {hasCohosts && <ActivityCohosts activity={activity} />}
    </FeedCard>
  )
})
