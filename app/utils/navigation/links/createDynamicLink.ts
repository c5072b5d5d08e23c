import type { LinkPreview } from "@/platform/links/contract"
import { shortLinks } from "@/platform/links/shortLinks"
import { logger } from "@/utils/logger/LoggerIndex"

/** The first segment of the path that a link opens, and the key that follows it. */
export type LinkTarget = { page: string; key?: string }

/** Makes a link that opens the app. It fails when the link service does. */
export const createDynamicLink = ({ page, key, socialMeta }: LinkTarget & { socialMeta?: LinkPreview }) => {
  logger.log(`Create dynamic link with page "${page}"${key ? ` and key "${key}"` : ""}`)
  const query = new URLSearchParams(key ? { page, key } : { page })
  return shortLinks.create(`${__ENV__.DYNAMIC_LINKS_ROOT_URL}?${query}`, socialMeta)
}
