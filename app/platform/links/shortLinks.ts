/*
 * On phones, takes the launch address from the system and leaves making and resolving links to the
 * shared helpers.
 */
import { Linking } from "react-native"
import { isDynamicLink } from "@/utils/navigation/links/isDynamicLink"
import type { ShortLinks } from "./contract"
import { createShortLink } from "./createShortLink"
import { resolveShortLink } from "./resolveShortLink"

export const shortLinks: ShortLinks = {
  create: createShortLink,
  launchLink: async () => {
    const url = await Linking.getInitialURL()
    // No address, or one that isn't a dynamic link, gives null without any resolving.
    return url && isDynamicLink(url) ? resolveShortLink(url) : null
  },
  resolve: resolveShortLink,
}
