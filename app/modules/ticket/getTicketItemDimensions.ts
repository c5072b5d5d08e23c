import type { ScaledSize } from "react-native"
import { HEADER_WITH_CHIN_HEIGHT_WITH_PADDING, spacing, TAB_BAR_HEIGHT } from "@/theme/ThemeIndex"
import {
  QR_CODE_MARGIN,
  TICKET_EVENT_INFO_HEIGHT,
  TICKET_ITEM_HORIZONTAL_MARGIN,
  TICKET_ITEM_SCALE_INTERPOLATION_OUTPUT,
} from "./ticketLayout"

const MAX_SCALE = Math.max(...TICKET_ITEM_SCALE_INTERPOLATION_OUTPUT)

export type TicketItemDimensions = ReturnType<typeof getTicketItemDimensions>

/** How large the tickets are, with room for the one in the middle to grow. */
export const getTicketItemDimensions = (
  window: Pick<ScaledSize, "width" | "height">,
  isWithinTabBar: boolean,
  bottomInset: number,
) => {
  const containerHeight =
    window.height -
    HEADER_WITH_CHIN_HEIGHT_WITH_PADDING -
    TICKET_EVENT_INFO_HEIGHT -
    (isWithinTabBar ? TAB_BAR_HEIGHT + bottomInset : 0)
  const contentTopPadding = ((MAX_SCALE - 1) * containerHeight) / 2 + spacing.containerPaddingMd
  // In a window that is wider than high, the ticket's code would not fit in otherwise.
  const width = Math.min(window.width, window.height) - 2 * spacing.xxl
  return {
    width,
    qrCodeSize: width - 2 * QR_CODE_MARGIN,
    /** From one ticket to the next. */
    scrollInterval: width + TICKET_ITEM_HORIZONTAL_MARGIN,
    /** Before the first ticket and after the last, so that each can rest in the middle. */
    carouselPadding: (window.width - width) / 2,
    containerHeight,
    contentTopPadding,
    contentBottomPadding: contentTopPadding + (isWithinTabBar ? 0 : bottomInset),
  }
}
