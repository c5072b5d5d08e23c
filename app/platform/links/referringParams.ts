import type { ReferringParams } from "./contract"

/** Tells the attribution service's own links, which carry their page in their path, from all others. */
export const referringParams = (url: string | null): ReferringParams => {
  if (!url) return { isServiceLink: false }
  return url.startsWith(`${__ENV__.BRANCH_ROOT_URL}/`)
    ? { isServiceLink: true, canonicalUrl: url }
    : { isServiceLink: false, otherUrl: url }
}
