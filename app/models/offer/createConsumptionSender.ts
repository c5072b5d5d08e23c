import type { FindAnswer } from "@/services/api/createSingleSender"
import { getOffer } from "@/services/api/offer/getOffer"
import { Time } from "@/utils/Time"

import type { OfferDetails } from "./OfferDetailsModel"

export type Consumption = { kind: string; consumedAt?: number }

/** So long a student who presses again still stands at the till, also where nobody has to wait. */
const SAME_VISIT = 10 * Time.MINUTE

/**
 * Looks for a redemption whose answer got lost: one that the record didn't hold when the request left. Once the
 * offer may be redeemed anew, it is no proof any more.
 */
export const findConsumption = (
  offerKey: string,
  methodBefore: OfferDetails["consumeMethod"] | undefined,
): FindAnswer<Consumption> => {
  const consumedBefore = methodBefore?.type === "consumable" ? Number(methodBefore.lastConsume) : Infinity

  return async (client) => {
    const result = await getOffer(offerKey)(client)
    if (result.kind !== "ok") return result
    const method = result.offer.details.consumeMethod
    if (method.type !== "consumable") return undefined

    const consumedAt = Number(method.lastConsume)
    const wait = (method.consumeWaitMinutes ?? 0) * Time.MINUTE
    const isProof = consumedAt > consumedBefore && Date.now() < consumedAt + Math.max(wait, SAME_VISIT)
    return isProof ? { kind: "ok", consumedAt } : undefined
  }
}
