import { attributionLinks } from "@/platform/links/attributionLinks"
import type { LinkPreview } from "@/platform/links/contract"

type LinkedObject = {
  page: string
  key: string
  /** The key of what the object belongs to, where the page's path has one. */
  ownerKey?: string
  socialMeta?: LinkPreview
}

/** Makes a link to an object, which the attribution service knows by its identifier. It fails when the service does. */
export const createLink = ({ page, key, ownerKey, socialMeta }: LinkedObject) => {
  const path = [page, ownerKey, key].flatMap((value) => (value ? encodeURIComponent(value) : []))
  return attributionLinks.create({
    identifier: `v1_${page}_${key}`,
    title: socialMeta?.title,
    contentDescription: socialMeta?.descriptionText,
    contentImageUrl: socialMeta?.imageUrl,
    canonicalUrl: `${__ENV__.BRANCH_ROOT_URL}/${path.join("/")}`,
  })
}
