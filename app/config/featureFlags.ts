/** The features that the server can switch, in the order in which it is asked for them. */
export const featureFlags = [
  "AD_REDIRECTS_2",
  "EASTER_EGGS_24",
  "QV_HUNT",
  "APP_FEED_2",
  "INTEGRITY",
  "MAINTENANCE",
  "OFFERS_APP_1",
  "PROD_STUD_APP_DEBUGGER",
  "TRACKING_TRANSPARENCY",
  "TRANSFER_TICKET",
  "TRANSFER_TICKET_2",
  "BROVANTA_AUG_24",
  "UNICORE",
  "UNICORE_UPDATE_PROMPT",
  "PLG_APP_SEARCH",
  "PLG_QUAZZO",
  "PLG_FUN_FACT",
  "PLG_HAHA",
  "PLG_OFFER",
  "POST_CREATED",
] as const

export type FeatureFlag = (typeof featureFlags)[number]
export type FeatureFlags = Record<FeatureFlag, boolean>

export const allFlagsOff = (): FeatureFlags =>
  Object.fromEntries(featureFlags.map((flag) => [flag, false])) as FeatureFlags
