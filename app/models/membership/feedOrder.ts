import type { MembershipType } from "./MembershipTypeModel"

/** For `sort`: the pinned type first, then the newest. */
export const feedOrder = (a: MembershipType, b: MembershipType) => {
  const { PINNED_MEMBERSHIP_TYPE_KEY } = __ENV__
  if (a.key === PINNED_MEMBERSHIP_TYPE_KEY) return -1
  if (b.key === PINNED_MEMBERSHIP_TYPE_KEY) return 1
  return b.createdAt.getTime() - a.createdAt.getTime()
}
