/** When a row of a list counts as seen: half of it, for as long as a glance takes. */
export const VIEWABILITY_CONFIG = { itemVisiblePercentThreshold: 50, minimumViewTime: 250 }
