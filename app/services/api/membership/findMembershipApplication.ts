import type { HttpClient } from "../HttpClient"
import { getMembershipType } from "./getMembershipType"

/** Looks whether there is another application than the one that was known. */
export const findMembershipApplication =
  (membershipTypeKey: string, knownKey: string | undefined) => async (client: HttpClient) => {
    const result = await getMembershipType(membershipTypeKey)(client)
    if (result.kind !== "ok") return result
    const membershipApplicationKey = result.membershipType?.application?.key
    if (!membershipApplicationKey || membershipApplicationKey === knownKey) return undefined
    return { kind: "ok" as const, membershipApplicationKey }
  }
