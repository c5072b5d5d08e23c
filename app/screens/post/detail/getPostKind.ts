import type { TxKeyPath } from "@/i18n/I18nIndex"
import { assertUnreachable } from "@/utils/assertUnreachable"

type PostKind = "activity" | "company" | "department"

/** What a post is about, as its route tells before the post is there. The route of an old link doesn't. */
export const getPostKind = (params: {
  postKey: string
  activityKey?: string
  companyKey?: string
  departmentKey?: string
}): PostKind => {
  if (params.companyKey) return "company"
  return params.departmentKey ? "department" : "activity"
}

export const getHeaderTx = (kind: Exclude<PostKind, "activity">): TxKeyPath => {
  switch (kind) {
    case "company":
      return "post-detail-screen.header-text.company"
    case "department":
      return "post-detail-screen.header-text.department"
    default:
      return assertUnreachable(kind)
  }
}
