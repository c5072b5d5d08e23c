import { Share } from "react-native"

/**
 * Offers a text to the system's other apps. Ends when the sheet closes, and tells whether the user shared, and
 * through which app where the system says so. Fails where the system has no such sheet.
 */
export const openShareSheet = async (message: string) => {
  const result = await Share.share({ message })
  return {
    isShared: result.action === Share.sharedAction,
    method: "activityType" in result ? result.activityType : undefined,
  }
}
