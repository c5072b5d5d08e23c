/*
 * Works out from validity dates where a member stands, and which required memberships a user
 * lacks. `memberStatus` judges one membership at one moment, and the other checks build on it.
 */
import type { State } from "../createState"
import type { Membership } from "../data/memberships"
import type { Requirement } from "../data/membershipTypes"

export const memberStatus = (
  { validFrom, validTo }: Pick<Membership, "validFrom" | "validTo">,
  now: number,
): "active" | "expired" | "pending" => {
  // Both limits belong to the active time, and a `validTo` of null never expires.
  if (validTo !== null && now > validTo) return "expired"
  return now < validFrom ? "pending" : "active"
}

export const membershipsOf = (state: State, userKey: string, membershipTypeKey: string) =>
  state.memberships.filter(
    (membership) => membership.userKey === userKey && membership.membershipTypeKey === membershipTypeKey,
  )

/** The membership that says where somebody stands: an active one, else a coming one, else the latest. */
export const leadingMembership = (memberships: Membership[], now: number) => {
  const rank = (membership: Membership) =>
    ["active", "pending", "expired"].indexOf(memberStatus(membership, now))
  // Within one rank the later end comes first, and no end counts as the latest. An empty list
  // gives undefined.
  return memberships.toSorted(
    (one, other) => rank(one) - rank(other) || (other.validTo ?? Infinity) - (one.validTo ?? Infinity),
  )[0]
}

export const isMember = (state: State, userKey: string, membershipTypeKey: string, now = Date.now()) =>
  membershipsOf(state, userKey, membershipTypeKey).some(
    (membership) => memberStatus(membership, now) === "active",
  )

/** The required membership types that somebody still lacks; none when the requirement is met. */
export const missingMemberships = (state: State, userKey: string, required: Requirement | null) => {
  const missing = (required?.membershipTypeKeys ?? []).filter((key) => !isMember(state, userKey, key))
  // With "any", one held type is enough: one missing of two gives 1 < 2, so the requirement is
  // met. With both missing, both are returned.
  const isMet = required?.combinationType === "any" && missing.length < required.membershipTypeKeys.length
  return isMet ? [] : missing
}
