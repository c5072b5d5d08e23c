import { Linking } from "react-native"

import { parseAddress } from "./parseAddress"

/** Opens an address outside the app. Fails when nothing on the device can open it. */
export const openUrl = async (url: string): Promise<void> => {
  await Linking.openURL(parseAddress(url).href)
}
