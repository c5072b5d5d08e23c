import { useWindowDimensions } from "react-native"
import { COHOSTS_LOGO_SIZE } from "@/components/activity/activityCardLayout"
import { limitHeight } from "@/components/image/limitHeight"
import { COVER_IMG_ASPECT_RATIO, spacing } from "@/theme/ThemeIndex"

const TEXTS_HEIGHT = 128

/** The sizes of a card in the home feed. Its cover is as wide as the window leaves it room. */
export const useFeedCardLayout = () => {
  const window = useWindowDimensions()
  const width = window.width - 2 * spacing.screenPadding
  const cover = { width, height: limitHeight(COVER_IMG_ASPECT_RATIO * width, window) }
  const height = cover.height + TEXTS_HEIGHT
  return { cover, height, heightWithCohosts: height + COHOSTS_LOGO_SIZE + spacing.relatedContentMargin }
}
