import type { RootStore } from "@/models/root-store/RootStoreIndex"
import { buildPath } from "@/utils/navigation/links/buildPath"
import { parseLink } from "@/utils/navigation/links/parseLink"

/** Holds the page of a long link for the signed-in tabs. Gives the link that opens it right away. */
export const handleDynamicLinkUrl = (url: string, { linkingService }: RootStore) => {
  const params = parseLink(url)
  if (!params || params.page === "home") return undefined

  linkingService.setInitialLinkPath(buildPath(params, true))
  return buildPath(params)
}
