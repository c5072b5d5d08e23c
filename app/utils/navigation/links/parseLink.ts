import { isLinkingParams, type LinkingParams } from "./LinkingParams"

/** Reads the link parameters of a long link; nothing when it is none of the app's. */
export const parseLink = (url: string): LinkingParams | undefined => {
  const query = url.split("#", 1)[0]?.split("?").slice(1).join("?")
  const params = Object.fromEntries(new URLSearchParams(query))
  return isLinkingParams(params) ? params : undefined
}
