import type { RequestFunction } from "@/services/api/ApiIndex"
import { initPurchase, type InitPurchaseDto } from "@/services/api/cart/initPurchase"
import { createSingleSender } from "@/services/api/createSingleSender"
import { delay } from "@/utils/delay"
import { Time } from "@/utils/Time"

const PROCESSING_TIME = 10 * Time.SECOND
const LOOK_INTERVAL = 2 * Time.SECOND

type Reserved = Awaited<ReturnType<ReturnType<typeof initPurchase>>>
/** How many the student has ordered, by the keys of the entry categories. */
export type Quantities = Record<string, number>
/** The answer got lost, but the student has what was ordered. */
type Received = { kind: "ok"; cartKey?: undefined; quantities: Quantities }
type Find = RequestFunction<{ kind: string } | undefined>
/** Begins before the order. `find` then looks whether the student has got it. */
export type OrderSearch = RequestFunction<{ kind: "ok"; find: Find } | Exclude<Reserved, { kind: "ok" }>>

/**
 * Sends the orders for one activity or membership type. What is free is the student's without a payment, so where the
 * answer to such an order gets lost, `search` tells whether the student has got it, before anything is ordered again.
 */
export const createOrderSender = () => {
  const sendOnce = createSingleSender<Reserved | Received>()

  const sendFree = (send: RequestFunction<Reserved>, quantities: Quantities, find: Find) => {
    // The shop takes a while over each order.
    const processedAt = Date.now() + PROCESSING_TIME
    return sendOnce("free", send, async (client) => {
      let found = await find(client)
      while (!found && Date.now() < processedAt) {
        await delay(LOOK_INTERVAL)
        found = await find(client)
      }
      return found?.kind === "ok" ? { kind: "ok", quantities } : (found as Reserved | undefined)
    })
  }

  return (
    order: InitPurchaseDto,
    quantities: Quantities,
    search: OrderSearch,
    isLeft: () => boolean,
  ): RequestFunction<Reserved | Received> => {
    const reserve = initPurchase(order)
    if (order.payload.calculatedSum !== 0) return reserve

    // The buyer may leave during the search.
    const send: typeof reserve = async (client, config) =>
      isLeft() ? { kind: "cancelled" } : reserve(client, config)
    return async (client, config) => {
      const begun = await search(client)
      return begun.kind === "ok" ? sendFree(send, quantities, begun.find)(client, config) : begun
    }
  }
}

export type OrderSender = ReturnType<typeof createOrderSender>
