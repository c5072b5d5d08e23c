import { shortLinks } from "@/platform/links/shortLinks"
import { buildPath } from "@/utils/navigation/links/buildPath"
import { parseLink } from "@/utils/navigation/links/parseLink"
import { type Linking, openPath } from "./openPath"

/** Opens what a short or long link under the app's own root stands for. Tells whether it stands for anything. */
export const openOwnLink = async (url: string, linking: Linking) => {
  const params = parseLink(await shortLinks.resolve(url))
  if (params) openPath(`/${buildPath(params, true)}`, linking)
  return params !== undefined
}
