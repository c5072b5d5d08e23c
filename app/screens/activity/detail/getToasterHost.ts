const ACTIVITY_DETAIL_TOASTER_HOST_KEY = "activity-detail-toaster-host"

/** Names the layer of an activity's screen that shows what became of a change to its posts. */
export const getToasterHost = (routeKey: string) => `${ACTIVITY_DETAIL_TOASTER_HOST_KEY}${routeKey}`
