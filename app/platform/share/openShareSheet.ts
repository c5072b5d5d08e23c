/*
 * Opens the phone's share sheet and names the receiving app only if the result has an
 * `activityType`.
 */
import { Share } from "react-native"

import type { OpenShareSheet } from "./contract"

export const openShareSheet: OpenShareSheet = async (message) => {
  const result = await Share.share({ message })
  return {
    isShared: result.action === Share.sharedAction,
    method: "activityType" in result ? result.activityType : undefined,
  }
}
