import { isSameSet } from "@/utils/isSameSet"

import type { HttpClient } from "../HttpClient"
import { getMembershipType } from "./getMembershipType"

/** Looks whether there is another application than the one that was known, for just these periods. */
export const findMembershipApplication =
  (membershipTypeKey: string, knownKey: string | undefined, periodKeys: string[]) =>
  async (client: HttpClient) => {
    const result = await getMembershipType(membershipTypeKey)(client)
    if (result.kind !== "ok") return result
    const { key, details } = result.membershipType?.application ?? {}
    const isForPeriods = isSameSet(Object.keys(details?.requestedMembershipPeriods ?? {}), periodKeys)
    return key && key !== knownKey && isForPeriods
      ? { kind: "ok" as const, membershipApplicationKey: key }
      : undefined
  }
