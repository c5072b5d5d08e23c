import { Linking } from "react-native"
import type { ShortLinks } from "./contract"
import { createShortLink } from "./createShortLink"
import { resolveShortLink } from "./resolveShortLink"

export const shortLinks: ShortLinks = {
  create: createShortLink,
  launchLink: async () => {
    const url = await Linking.getInitialURL()
    return url?.startsWith(__ENV__.DYNAMIC_LINKS_ROOT_URL) ? resolveShortLink(url) : null
  },
  resolve: resolveShortLink,
}
