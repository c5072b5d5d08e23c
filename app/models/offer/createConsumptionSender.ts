import type { HttpClient, RequestFunction } from "@/services/api/ApiIndex"
import { createSingleSender, type FindAnswer } from "@/services/api/createSingleSender"
import { consumeOffer } from "@/services/api/offer/consumeOffer"
import { getOffer } from "@/services/api/offer/getOffer"
import { Time } from "@/utils/Time"

type Consumption = { kind: string; consumedAt?: number }

/** So long a student who presses again still stands at the till, also where nobody has to wait. */
const SAME_VISIT = 10 * Time.MINUTE

/** When the server last had the offer redeemed, by its own clock. */
const getLastConsumption = (offerKey: string) => async (client: HttpClient) => {
  const result = await getOffer(offerKey)(client)
  if (result.kind !== "ok") return result
  const method = result.offer.details.consumeMethod
  const { lastConsume, consumeWaitMinutes } =
    method.type === "consumable" ? method : { lastConsume: null, consumeWaitMinutes: null }
  return { kind: "ok" as const, consumedAt: Number(lastConsume), waitMinutes: consumeWaitMinutes ?? 0 }
}

/**
 * Looks for a redemption whose answer got lost: one that the server didn't have when the request left. Once the offer
 * may be redeemed anew, it is no proof any more.
 */
const findConsumption = (offerKey: string, consumedBefore: number): FindAnswer<Consumption> => {
  /** By the phone's clock, like the time it is compared with. */
  const sentAt = Date.now()
  return async (client) => {
    const last = await getLastConsumption(offerKey)(client)
    if (last.kind !== "ok") return last
    const { consumedAt, waitMinutes } = last
    const proofTime = Math.max(waitMinutes * Time.MINUTE, SAME_VISIT)
    return consumedAt > consumedBefore && Date.now() < sentAt + proofTime ? last : undefined
  }
}

/**
 * Redeems an offer, but not a second time where only the answer got lost. `consumedBefore` is the last redemption by
 * the server's clock, which the phone's may differ from. Where it isn't known, the server is asked for it first.
 */
export const createConsumptionSender = () => {
  const sendOnce = createSingleSender<Consumption>()

  return (offerKey: string, consumedBefore: number | undefined): RequestFunction<Consumption> =>
    async (client, config) => {
      let knownConsumption = consumedBefore
      if (knownConsumption === undefined) {
        const last = await getLastConsumption(offerKey)(client)
        if (last.kind !== "ok") return last
        knownConsumption = last.consumedAt
      }
      const find = findConsumption(offerKey, knownConsumption)
      return sendOnce(offerKey, consumeOffer(offerKey), find)(client, config)
    }
}
