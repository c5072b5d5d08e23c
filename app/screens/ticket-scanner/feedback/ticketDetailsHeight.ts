import { QR_VIEWFINDER_MARGIN_TOP, QR_VIEWFINDER_SIZE } from "@/components/scanner/scannerLayout"
import { HANDLE_INDICATOR_SPACE, spacing, STATUS_BAR_HEIGHT, WINDOW_HEIGHT } from "@/theme/ThemeIndex"

/** The sheet's title, status and button, with the space around them. */
const SURROUNDINGS = 141

/** How high the details may grow for the sheet to stay below the viewfinder. It reaches under the phone's own bar. */
export const UNSAFE_MAX_TICKET_DETAILS_HEIGHT =
  WINDOW_HEIGHT -
  STATUS_BAR_HEIGHT -
  QR_VIEWFINDER_MARGIN_TOP -
  QR_VIEWFINDER_SIZE -
  spacing.contentMarginMd -
  HANDLE_INDICATOR_SPACE -
  SURROUNDINGS
