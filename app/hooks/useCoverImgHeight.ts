import { useWindowDimensions } from "react-native"
import { COVER_IMG_ASPECT_RATIO } from "@/theme/ThemeIndex"

/** A lower cover than that of most detail screens. */
export const LOW_COVER_RATIO = 0.4375

/** How high a cover image is over a screen's content. Sideways, it would leave the content no room otherwise. */
export const useCoverImgHeight = (ratio = COVER_IMG_ASPECT_RATIO) => {
  const { width, height } = useWindowDimensions()
  return ratio * Math.min(width, height)
}
