/*
 * Makes the sample memberships from compact rows, with day offsets turned into timestamps at the
 * time of the call.
 */
import { UNION_MEMBERSHIP } from "./membershipTypes"

/** A period for which somebody is, was or will be a member. */
export type Membership = {
  membershipKey: string
  membershipTypeKey: string
  userKey: string
  membershipPeriodKey: string | null
  memberNumber: number
  validFrom: number
  validTo: number | null
}

const DAY = 24 * 3600 * 1000

/**
 * A null period key means that the row names no period; a null end means for life.
 */
type Seed = [
  userKey: string,
  membershipTypeKey: string,
  membershipPeriodKey: string | null,
  from: number,
  to: number | null,
]

/**
 * Keys and member numbers come from the row's position: row 0 gets 1204, row 2 gets 1278. Add new
 * rows last to keep them stable.
 */
const seeds: Seed[] = [
  ["user-ada", UNION_MEMBERSHIP, "union-this-term", -40, 110],
  ["user-ada", UNION_MEMBERSHIP, null, -220, -41],
  ["user-ada", "spex-friends", "spex-for-life", -300, null],
  ["user-ada", "data-member", null, -400, -35],
  ["user-otto", UNION_MEMBERSHIP, "union-this-term", -40, 110],
  ["user-otto", "quay-crew", "quay-this-term", -40, 110],
]

export const createMemberships = (): Membership[] =>
  seeds.map(([userKey, membershipTypeKey, membershipPeriodKey, from, to], index) => ({
    membershipKey: `membership-${index}`,
    membershipTypeKey,
    userKey,
    membershipPeriodKey,
    memberNumber: 1204 + index * 37,
    validFrom: Date.now() + from * DAY,
    validTo: to === null ? null : Date.now() + to * DAY,
  }))
