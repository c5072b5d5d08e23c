import { useWindowDimensions } from "react-native"
import { COHOSTS_LOGO_SIZE } from "@/components/activity/activityCardLayout"
import { COVER_IMG_ASPECT_RATIO, spacing } from "@/theme/ThemeIndex"

const TEXTS_HEIGHT = 128

/** The sizes of a card in the home feed. Its cover is as wide as the window leaves it room. */
export const useFeedCardLayout = () => {
  const width = useWindowDimensions().width - 2 * spacing.screenPadding
  const cover = { width, height: COVER_IMG_ASPECT_RATIO * width }
  const height = cover.height + TEXTS_HEIGHT
  return { cover, height, heightWithCohosts: height + COHOSTS_LOGO_SIZE + spacing.relatedContentMargin }
}
