import type { FeatureFlags } from "../../app/config/featureFlags"
import { allFlagsOff } from "../../app/config/featureFlags"

/** What a student sees on a normal day: no campaigns, no maintenance. */
export const createFeatureFlags = (): FeatureFlags => ({
  ...allFlagsOff(),
  INTEGRITY: true,
  OFFERS_APP_1: true,
  POST_CREATED: true,
  TRANSFER_TICKET: true,
})
