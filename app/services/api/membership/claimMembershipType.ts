/*
 * Sends the claim as a PUT without a body and returns the server's verdict with the key of the
 * membership type.
 */
import type { HttpClient } from "../HttpClient"
import { pathSegment } from "../pathSegment"
import { readBody } from "../readBody"

/**
 * An answer that reads well can still mean that nothing was bound, so callers have to look at
 * `status`.
 */
type ClaimDto = { membershipTypeKey: string; status: "already_member" | "claimed_by_other_user" | "success" }

/** Binds an invitation to the signed-in user. */
export const claimMembershipType = (membershipApplicationKey: string) => async (client: HttpClient) => {
  const path = `/v4/membership-types/invites/${pathSegment(membershipApplicationKey)}/claim`
  const response = await client.put<ClaimDto>(path)
  return readBody(
    "PUT v4/membership-types/invites/:membershipApplicationKey/claim",
    response,
    ({ membershipTypeKey, status }) => ({ membershipTypeKey, status }),
  )
}
