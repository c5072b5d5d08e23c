import { COHOSTS_LOGO_SIZE } from "@/components/activity/activityCardLayout"
import { COVER_IMG_ASPECT_RATIO, spacing, WINDOW_WIDTH } from "@/theme/ThemeIndex"

export const JOB_CARD_HEIGHT = 153
export const JOB_CARD_WITHOUT_LOCATIONS_HEIGHT = 132

export const JOB_FEED_CARD_COVER_IMG_WIDTH = WINDOW_WIDTH - 2 * spacing.screenPadding
export const JOB_FEED_CARD_COVER_IMG_HEIGHT = COVER_IMG_ASPECT_RATIO * JOB_FEED_CARD_COVER_IMG_WIDTH
export const JOB_FEED_CARD_HEIGHT = JOB_FEED_CARD_COVER_IMG_HEIGHT + 128
/** As high as the card of an activity with cohosts, next to which it stands. */
export const JOB_WITH_COHOSTS_FEED_CARD_HEIGHT =
  JOB_FEED_CARD_HEIGHT + COHOSTS_LOGO_SIZE + spacing.relatedContentMargin
