/*
 * Posts the membership type, the source and the personal number just as the caller gives them, and
 * reads only the outcome of the answer.
 */
import type { HttpClient } from "../HttpClient"
import { readOutcome } from "../readOutcome"
import type { ExternalMembershipTypeSource } from "./membershipTypeSources"

type SyncMembershipDto = {
  membershipTypeKey: string
  metadata: { source: ExternalMembershipTypeSource; personalNumber: string }
}

/** Connects a membership that an outside registry keeps. */
export const syncMembership = (dto: SyncMembershipDto) => async (client: HttpClient) =>
  readOutcome(await client.post("/v3/memberships/sync", dto))
