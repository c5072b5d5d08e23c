import type { HttpClient } from "../HttpClient"
import { getMembershipType } from "../membership/getMembershipType"

/** Looks whether the student has got the membership periods of an order. */
export const findOrderedPeriods =
  (membershipTypeKey: string, periodKeys: string[]) => async (client: HttpClient) => {
    const result = await getMembershipType(membershipTypeKey)(client)
    if (result.kind !== "ok") return result
    const periods = result.membershipType?.details?.periods ?? {}
    return periodKeys.every((key) => periods[key]?.alreadyOwned) ? result : undefined
  }
