import { Linking } from "react-native"
import type { AttributionLinks } from "./contract"
import { createObjectLink } from "./createObjectLink"
import { referringParams } from "./referringParams"

/** The links that the system hands to the app. */
export const attributionLinks: AttributionLinks = {
  create: createObjectLink,
  latestReferringParams: async () => referringParams(await Linking.getInitialURL()),
  // The system reports the launch link once, to whoever asks for it.
  skipCachedEvents: () => undefined,
  onOpened: ({ onStart, onComplete }) => {
    const subscription = Linking.addEventListener("url", ({ url }) => {
      onStart({ url, isCached: false })
      onComplete({ url, params: referringParams(url) })
    })
    return () => subscription.remove()
  },
}
