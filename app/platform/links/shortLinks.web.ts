import type { ShortLinks } from "./contract"
import { createShortLink } from "./createShortLink"
import { resolveShortLink } from "./resolveShortLink"

export const shortLinks: ShortLinks = {
  create: createShortLink,
  /** The page's own address, when it has the form of a long link. */
  launchLink: async () => {
    const { href, searchParams } = new URL(window.location.href)
    return searchParams.has("page") ? href : null
  },
  resolve: resolveShortLink,
}
