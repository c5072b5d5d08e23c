/** Names the layer of an activity's screen that points to the user's tickets. */
export const getTicketTooltipHost = (routeKey: string) => `ticketTooltip${routeKey}`
