import type { LinkingParams } from "./LinkingParams"

/** An absolute link under the app's own link root. */
export const setRoot = (path: string) => `${__ENV__.DYNAMIC_LINKS_ROOT_URL}/${path}`

/** The path that a link's parameters stand for, absolute unless `isRelative`. */
export const buildPath = (
  { page, key, sessionId, companyQrKey, ownerType }: LinkingParams,
  isRelative = false,
) => {
  const segment = page === "activityContainer" ? "activityDetail" : page
  const path = [segment, key, sessionId, companyQrKey, ownerType]
    .flatMap((value) => (value ? encodeURIComponent(value) : []))
    .join("/")
  return isRelative ? path : setRoot(path)
}
