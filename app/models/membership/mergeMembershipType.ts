/*
 * Lays an incoming membership type over the held one: incoming fields win, but images, department
 * and details fall back to the held ones where the incoming value is null or undefined.
 */
import type { MembershipApplicationSnapshot } from "./MembershipApplicationModel"
import type { MembershipTypeSnapshot } from "./MembershipTypeModel"

const mergeApplication = (
  held: MembershipApplicationSnapshot | null | undefined,
  incoming: MembershipApplicationSnapshot | null | undefined,
) => {
  // An application that the newer record lacks is gone, so the held one isn't kept.
  if (!incoming) return null
  const isSame = held?.key === incoming.key
  // Held details belong to one application only. If key 1 is held and key 2 comes in, 2 is taken
  // as it is; if 1 comes again without details, it keeps the held ones.
  return isSame ? { ...incoming, details: incoming.details ?? held.details } : incoming
}

/** Joins a newer record to the one held. Lists show less of a type than its own page does. */
export const mergeMembershipType = (
  held: MembershipTypeSnapshot,
  incoming: MembershipTypeSnapshot,
): MembershipTypeSnapshot => ({
  ...incoming,
  application: mergeApplication(held.application, incoming.application),
  backgroundImage: incoming.backgroundImage ?? held.backgroundImage,
  department: incoming.department ?? held.department,
  details: incoming.details ?? held.details,
  isFeedItem: Boolean(held.isFeedItem || incoming.isFeedItem),
  logo: incoming.logo ?? held.logo,
})
