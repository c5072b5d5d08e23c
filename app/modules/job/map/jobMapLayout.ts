import {
  COVER_IMG_HEIGHT_SM,
  HANDLE_INDICATOR_SPACE,
  MODAL_HEADER_HEIGHT_WITH_PADDING,
  spacing,
  TITLE_LINE_HEIGHT,
} from "@/theme/ThemeIndex"
import { JOB_DETAIL_VERTICAL_PADDING } from "../detail/JobDetail"

/** What the sheet leaves of the map while it stands low. */
export const JOB_MODAL_PEEK_MODE_LEFTOVER_HEIGHT = 130
/** How far the content is lifted then. */
export const PEEK_Y_TRANSLATION = -COVER_IMG_HEIGHT_SM / 3 - HANDLE_INDICATOR_SPACE

/** The scroll offset at which the cover has left. */
const COVER_THRESHOLD = COVER_IMG_HEIGHT_SM - MODAL_HEADER_HEIGHT_WITH_PADDING
const TITLE_THRESHOLD = COVER_THRESHOLD + spacing[JOB_DETAIL_VERTICAL_PADDING] + TITLE_LINE_HEIGHT
export const MODAL_HEADER_INTERPOLATION_INPUT = [COVER_THRESHOLD - 1, COVER_THRESHOLD]
export const HEADER_TEXT_INTERPOLATION_INPUT = [TITLE_THRESHOLD - 1, TITLE_THRESHOLD + 7]
