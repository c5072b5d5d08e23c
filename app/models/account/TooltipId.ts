/** The tooltips that each user sees once. */
export const TooltipId = {
  ActivityDetailGoToTicketActionButton: "ACTIVITY_DETAIL_GO_TO_TICKET_ACTION_BUTTON",
  CalendarTab: "CALENDAR_TAB",
  HomeFollowingTab: "HOME_FOLLOWING_TAB",
  HomeUpcomingTab: "HOME_UPCOMING_TAB",
  TicketTypeCardCounter: "TICKET_TYPE_CARD_COUNTER",
} as const

/**
 * The union of the values, not of the property names: "CALENDAR_TAB" fits, "CalendarTab" doesn't.
 * `as const` keeps them literal.
 */
export type TooltipId = (typeof TooltipId)[keyof typeof TooltipId]
