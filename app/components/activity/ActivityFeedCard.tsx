import { observer } from "mobx-react-lite"
import { Box } from "@/components/box/Box"
import { ActionButton } from "@/components/button/ActionButton"
import { ActionIcon } from "@/components/button/ActionIcon"
import { Icon } from "@/components/icon/Icon"
import { Image } from "@/components/image/Image"
import { CardPressable, type CardPressableProps } from "@/components/pressable/CardPressable"
import { Text } from "@/components/text/Text"
import type { Activity } from "@/models/activity/ActivityModel"
import { usePush } from "@/utils/navigation/usePush"
import {
  ACTIVITY_FEED_CARD_COVER_IMG_HEIGHT,
  ACTIVITY_FEED_CARD_COVER_IMG_WIDTH,
  ACTIVITY_FEED_CARD_HEIGHT,
  ACTIVITY_WITH_COHOSTS_FEED_CARD_HEIGHT,
  activityFeedCardStyles,
} from "./activityCardLayout"
import { ActivityCohosts } from "./ActivityCohosts"
import { ActivityFeedCardHeader } from "./ActivityFeedCardHeader"

export type ActivityFeedCardProps = Omit<CardPressableProps, "aria-label" | "children"> & {
  activity: Activity
}

/** An activity in the home feed, soon after it was published. */
export const ActivityFeedCard = observer(({ activity, ...rest }: ActivityFeedCardProps) => {
  const push = usePush()
  const { key, title, coverImage, formattedStartDate, hasCohosts, isSaved } = activity

  return (
    <CardPressable
      aria-label={`${title}, ${formattedStartDate}`}
      minHeight={hasCohosts ? ACTIVITY_WITH_COHOSTS_FEED_CARD_HEIGHT : ACTIVITY_FEED_CARD_HEIGHT}
      paddingHorizontal="screenPadding"
      paddingVertical="listItemPadding"
      justifyContent="space-between"
      onPress={() => push("activityDetail", { activityKey: key })}
      {...rest}
    >
      <ActivityFeedCardHeader activity={activity} />
      <Box aria-hidden pointerEvents="none">
        <Text variant="bodyMd" lineHeight={20.8} text={title} numberOfLines={1} />
      </Box>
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
      <Box pointerEvents="box-none">
        <Box aria-hidden pointerEvents="none">
          <Image
            source={coverImage.get("xl")}
            recyclingKey={key}
            width={ACTIVITY_FEED_CARD_COVER_IMG_WIDTH}
            height={ACTIVITY_FEED_CARD_COVER_IMG_HEIGHT}
            borderRadius="s"
          />
        </Box>
        <ActionButton
          icon={ActionIcon.Save}
          toggled={isSaved}
          onPress={() => void activity.toggleSaveActivity()}
          style={activityFeedCardStyles.saveButton}
        />
      </Box>
      {hasCohosts && <ActivityCohosts activity={activity} />}
    </CardPressable>
  )
})
