import { linkPrefixes } from "./linkPrefixes"
import { type Linking, openPath } from "./openPath"

/** Opens one of the app's own absolute links. */
export const openLink = (url: string, linking: Linking) => {
  const prefix = linkPrefixes().find((root) => url.startsWith(`${root}/`))
  if (prefix) openPath(url.slice(prefix.length), linking)
}
