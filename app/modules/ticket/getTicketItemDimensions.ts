import type { ScaledSize } from "react-native"
import { HEADER_WITH_CHIN_HEIGHT_WITH_PADDING, spacing, TAB_BAR_HEIGHT } from "@/theme/ThemeIndex"
import {
  EVENT_INFO_WIDTH,
  QR_CODE_MARGIN,
  TICKET_AD_RATIO,
  TICKET_EVENT_INFO_HEIGHT,
  TICKET_ITEM_HORIZONTAL_MARGIN,
  TICKET_ITEM_SCALE_INTERPOLATION_OUTPUT,
} from "./ticketLayout"

/** A phone on its side has room for the event beside its tickets, but not above them. */
const LOW_WINDOW_HEIGHT = 500

const MAX_SCALE = Math.max(...TICKET_ITEM_SCALE_INTERPOLATION_OUTPUT)

export type TicketItemDimensions = ReturnType<typeof getTicketItemDimensions>

/** How large the tickets are, with room for the one in the middle to grow. */
export const getTicketItemDimensions = (
  window: Pick<ScaledSize, "width" | "height">,
  isWithinTabBar: boolean,
  bottomInset: number,
) => {
  const isEventBeside = window.height < LOW_WINDOW_HEIGHT && window.height < window.width
  const rowWidth = window.width - (isEventBeside ? EVENT_INFO_WIDTH : 0)
  const containerHeight =
    window.height -
    HEADER_WITH_CHIN_HEIGHT_WITH_PADDING -
    (isEventBeside ? 0 : TICKET_EVENT_INFO_HEIGHT) -
    (isWithinTabBar ? TAB_BAR_HEIGHT + bottomInset : 0)
  const contentTopPadding = ((MAX_SCALE - 1) * containerHeight) / 2 + spacing.containerPaddingMd
  // The code is square, and must be in sight with an ad above it.
  const roomForCode = containerHeight - 2 * contentTopPadding - QR_CODE_MARGIN
  const widthForCode = (roomForCode + 2 * QR_CODE_MARGIN) / (1 + TICKET_AD_RATIO)
  const width = Math.min(rowWidth - 2 * spacing.xxl, widthForCode)
  return {
    isEventBeside,
    width,
    qrCodeSize: width - 2 * QR_CODE_MARGIN,
    /** From one ticket to the next. */
    scrollInterval: width + TICKET_ITEM_HORIZONTAL_MARGIN,
    /** Before the first ticket and after the last, so that each can rest in the middle. */
    carouselPadding: (rowWidth - width) / 2,
    containerHeight,
    contentTopPadding,
    contentBottomPadding: contentTopPadding + (isWithinTabBar ? 0 : bottomInset),
  }
}
