/*
 * Turns down an invitation by its application key, with a PUT without a body whose response goes
 * to readOutcome.
 */
import type { HttpClient } from "../HttpClient"
import { pathSegment } from "../pathSegment"
import { readOutcome } from "../readOutcome"

export const rejectMembershipInvite = (membershipApplicationKey: string) => async (client: HttpClient) =>
  readOutcome(
    await client.put(`/v4/membership-types/invites/${pathSegment(membershipApplicationKey)}/reject`),
  )
