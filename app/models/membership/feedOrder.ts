import type { MembershipType } from "./MembershipTypeModel"

const PINNED_MEMBERSHIP_TYPE_KEY = "13cd7954-ada6-4cee-990f-0914c0652dde"

/** For `sort`: the pinned type first, then the newest. */
export const feedOrder = (a: MembershipType, b: MembershipType) => {
  if (a.key === PINNED_MEMBERSHIP_TYPE_KEY) return -1
  if (b.key === PINNED_MEMBERSHIP_TYPE_KEY) return 1
  return b.createdAt.getTime() - a.createdAt.getTime()
}
