import {
  HEADER_WITH_CHIN_HEIGHT_WITH_PADDING,
  spacing,
  TAB_BAR_HEIGHT,
  WINDOW_HEIGHT,
} from "@/theme/ThemeIndex"
import { TICKET_EVENT_INFO_HEIGHT, TICKET_ITEM_SCALE_INTERPOLATION_OUTPUT } from "./ticketLayout"

const FULL_HEIGHT = WINDOW_HEIGHT - HEADER_WITH_CHIN_HEIGHT_WITH_PADDING - TICKET_EVENT_INFO_HEIGHT
const MAX_SCALE = Math.max(...TICKET_ITEM_SCALE_INTERPOLATION_OUTPUT)

export type TicketItemDimensions = {
  containerHeight: number
  contentTopPadding: number
  contentBottomPadding: number
}

/** How high the tickets are, with room for the one in the middle to grow. */
export const getTicketItemDimensions = (
  isWithinTabBar: boolean,
  bottomInset: number,
): TicketItemDimensions => {
  const containerHeight = FULL_HEIGHT - (isWithinTabBar ? TAB_BAR_HEIGHT + bottomInset : 0)
  const contentTopPadding = ((MAX_SCALE - 1) * containerHeight) / 2 + spacing.containerPaddingMd
  return {
    containerHeight,
    contentTopPadding,
    contentBottomPadding: contentTopPadding + (isWithinTabBar ? 0 : bottomInset),
  }
}
