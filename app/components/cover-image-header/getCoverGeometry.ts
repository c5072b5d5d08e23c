import { BODY_LG_BOLD_TEMP_LINE_HEIGHT as LINE_HEIGHT } from "@/theme/ThemeIndex"
import { COVER_IMG_HEADER_HEIGHT_WITH_PADDING } from "./coverImageLayout"

export type FadeRange = readonly [start: number, end: number]

/** How a cover of the given height follows the scroll offset. */
export const getCoverGeometry = (coverImgHeight: number) => {
  const coverImgTransitionThreshold = coverImgHeight - COVER_IMG_HEADER_HEIGHT_WITH_PADDING
  return {
    /** The offset at which the cover has fully collapsed. */
    coverImgTransitionThreshold,
    coverImgInterpolationInput: [-coverImgHeight, 0, coverImgTransitionThreshold],
    coverImgInterpolationOutput: [2 * coverImgHeight, coverImgHeight, COVER_IMG_HEADER_HEIGHT_WITH_PADDING],
    /** Where the title fades in when its place in the content is unknown. */
    defaultTitleInterpolationInput: [
      coverImgTransitionThreshold + 0.8 * LINE_HEIGHT,
      coverImgTransitionThreshold + LINE_HEIGHT,
    ] as FadeRange,
  }
}
