/*
 * Draws an activity as a card that leads to its details, with a menu button and a save button
 * beside the text. The card speaks for its content through one label of title, time and
 * department, while the picture and texts are hidden from screen readers. Layout boxes let presses
 * fall through to the card, so only the two buttons take presses for themselves. Prices and sale
 * status appear in a row below when the caller asks for more than the simple form.
 */
import { observer } from "mobx-react-lite"
import { AnimatedBox } from "@/components/box/AnimatedBox"
import { Box } from "@/components/box/Box"
import { ActionIcon } from "@/components/button/ActionIcon"
import { IconButton } from "@/components/button/IconButton"
import { Image } from "@/components/image/Image"
import { useTextScale } from "@/components/input/useTextScale"
import { CardPressable, type CardPressableProps } from "@/components/pressable/CardPressable"
import { Text } from "@/components/text/Text"
import { useFeedback } from "@/hooks/useFeedback"
import type { Activity } from "@/models/activity/ActivityModel"
import { spacing } from "@/theme/ThemeIndex"
import { usePush } from "@/utils/navigation/usePush"
import { ActivityBadges } from "./ActivityBadges"
import { ActivityCardActionMenuButton } from "./ActivityCardActionMenuButton"
import {
  ACTIVITY_CARD_HEIGHT,
  ACTIVITY_WITH_TICKET_CARD_HEIGHT,
  COVER_IMAGE_HEIGHT,
  COVER_IMAGE_WIDTH,
} from "./activityCardLayout"
import { ActivityHosts } from "./ActivityHosts"

/**
 * What is left of the 116 of a plain card after the padding above and below. It keeps the main row
 * at its full height when the badges make the card taller.
 */
const CONTENT_HEIGHT = ACTIVITY_CARD_HEIGHT - 2 * spacing.listItemPadding

/**
 * The card sets its own label and content, so callers can't pass them. Other props are spread last
 * and win over the card's own, such as onPress or minHeight.
 */
export type ActivityCardProps = Omit<CardPressableProps, "aria-label" | "children"> & {
  activity: Activity
  /** Leaves out prices and how the sale stands. */
  simple?: boolean
  /** For lists that tell the day elsewhere. */
  useShortTimeRangeLabel?: boolean
}

/** An activity in a vertical list. */
export const ActivityCard = observer(
  ({ activity, simple = true, useShortTimeRangeLabel = false, ...rest }: ActivityCardProps) => {
    const push = usePush()
    // The handlers go to the card, while the style goes to the box inside it, so the content
    // shrinks slightly and the card's own frame is left out of that.
    const { feedback, ...pressHandlers } = useFeedback({ scale: 0.99 })
    const { key, title, coverImage, departmentName, hasExpired, isSaved } = activity
    const time = useShortTimeRangeLabel ? activity.formattedTimeRangeShort : activity.formattedTimeRange
    // The time is shrunk to fit its line, down to 0.8 of its size, only at normal text size. For
    // readers with larger text that would undo their setting, so a long time is cut off instead.
    const hasLargeText = useTextScale() > 1
    // Decides both the least height and whether the badges are drawn, so the two can't disagree:
    // 165 with badges, 116 without. As simple is true by default, a list has to pass false to get
    // them.
    const showsExtraInfo = !simple && activity.hasExtraInfo

    return (
      <CardPressable
        aria-label={`${title}, ${time}, ${departmentName}`}
        minHeight={showsExtraInfo ? ACTIVITY_WITH_TICKET_CARD_HEIGHT : ACTIVITY_CARD_HEIGHT}
        paddingVertical="listItemPadding"
        onPress={() => push("activityDetail", { activityKey: key })}
        {...pressHandlers}
        {...rest}
      >
        <AnimatedBox flexGrow={1} justifyContent="space-between" pointerEvents="box-none" style={feedback}>
          <Box
            flexDirection="row"
            gap="relatedContentMarginLg"
            minHeight={CONTENT_HEIGHT}
            pointerEvents="box-none"
          >
            <Box flex={1} flexDirection="row" gap="relatedContentMarginLg" aria-hidden pointerEvents="none">
              <Box opacity={!simple && hasExpired ? 0.5 : 1}>
                <Image
                  source={coverImage.get("lg")}
                  recyclingKey={key}
                  width={COVER_IMAGE_WIDTH}
                  height={COVER_IMAGE_HEIGHT}
                  borderRadius="s"
                />
              </Box>
              <Box flex={1} justifyContent="space-between">
                <Text
                  variant="bodyXs"
                  lineHeight={12}
                  color="activityCardDate"
                  text={time}
                  numberOfLines={1}
                  adjustsFontSizeToFit={!hasLargeText}
                  minimumFontScale={0.8}
                />
                <Text variant="bodySmBold" fontSize={13} lineHeight={16.9} text={title} numberOfLines={2} />
                <ActivityHosts activity={activity} />
              </Box>
            </Box>
            <Box alignItems="center" justifyContent="space-between" pointerEvents="box-none">
              <ActivityCardActionMenuButton activity={activity} />
              <IconButton
                name={ActionIcon.Save}
                toggled={isSaved}
                onPress={() => void activity.toggleSaveActivity()}
              />
            </Box>
          </Box>
          {showsExtraInfo && (
            <Box pointerEvents="none">
              <ActivityBadges activity={activity} />
            </Box>
          )}
        </AnimatedBox>
      </CardPressable>
    )
  },
)
