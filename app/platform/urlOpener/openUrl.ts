import { Linking } from "react-native"

import { withScheme } from "@/utils/withScheme"

/** Opens an address outside the app. Fails when nothing on the device can open it. */
export const openUrl = async (url: string): Promise<void> => {
  await Linking.openURL(withScheme(url))
}
