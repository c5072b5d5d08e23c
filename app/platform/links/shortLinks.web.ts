import type { ShortLinks } from "./contract"
import { resolveShortLink } from "./resolveShortLink"

export const shortLinks: ShortLinks = {
  /** The page's own address, when it has the form of a long link. */
  launchLink: async () => {
    const { href, searchParams } = new URL(window.location.href)
    return searchParams.has("page") ? href : null
  },
  resolve: resolveShortLink,
}
