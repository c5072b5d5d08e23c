import { Share } from "react-native"

/** Offers a text to the system's other apps. Ends when the sheet closes; fails where the system has none. */
export const openShareSheet = async (message: string) => {
  await Share.share({ message })
}
