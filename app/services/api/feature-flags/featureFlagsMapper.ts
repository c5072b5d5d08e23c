/*
 * Gives every known flag an on or off, from the server's value or else the build's own list; flags
 * that the app doesn't know are dropped.
 */
import { ACTIVATE_FEATURE_FLAGS } from "@/config/buildSettings"
import { type FeatureFlag, type FeatureFlags, featureFlags } from "@/config/featureFlags"

export type FeatureFlagsDto = Partial<Record<FeatureFlag, unknown>>

export const featureFlagsMapper = (dto: FeatureFlagsDto): FeatureFlags => {
  const isOn = (flag: FeatureFlag) => {
    const isOnForAll = Boolean(dto[flag])
    if (flag === "MAINTENANCE") return isOnForAll
    // Stays off outside production even if the server or the build turns it on.
    if (flag === "PROD_STUD_APP_DEBUGGER" && !__PRODUCTION__) return false
    return isOnForAll || ACTIVATE_FEATURE_FLAGS.includes(flag)
  }
  return Object.fromEntries(featureFlags.map((flag) => [flag, isOn(flag)])) as FeatureFlags
}
