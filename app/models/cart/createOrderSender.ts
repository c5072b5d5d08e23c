import type { RequestFunction } from "@/services/api/ApiIndex"
import { cancelPurchase } from "@/services/api/cart/cancelPurchase"
import { getCartStatus } from "@/services/api/cart/getCartStatus"
import { initPurchase, type InitPurchaseDto } from "@/services/api/cart/initPurchase"
import type { ReservationDto } from "@/services/api/cart/ReservationDto"
import { createSingleSender } from "@/services/api/createSingleSender"
import { delay } from "@/utils/delay"
import { Time } from "@/utils/Time"

import { isGivenBack } from "./isGivenBack"

const PROCESSING_TIME = 10 * Time.SECOND
const LOOK_INTERVAL = 2 * Time.SECOND

type Reserved = Awaited<ReturnType<ReturnType<typeof initPurchase>>>
/** How many the student has ordered, by the keys of the entry categories. */
export type Quantities = Record<string, number>
/** Without a key, the student has already got what was ordered. */
type Ordered = { kind: "ok"; cartKey?: string; quantities: Quantities }
type Problem = Exclude<Reserved, { kind: "ok" }>
type Find = RequestFunction<{ kind: string } | undefined>
/** Begins before the order. `find` then looks whether the student has got it. */
export type OrderSearch = RequestFunction<{ kind: "ok"; find: Find } | Problem>
/** A reservation whose buyer has left, and whether the server has taken it back. */
type LeftOrder = { reservation: ReservationDto; quantities: Quantities; isCancelled: Promise<boolean> }

/**
 * Sends the orders for one activity or membership type. What is free is the student's without a payment, so where the
 * answer to such an order gets lost, `search` tells whether the student has got it, before anything is ordered again.
 *
 * An order whose buyer has left may have been carried out as well. The next one waits until the server has told, and a
 * buyer who has got the first hears of that instead of ordering twice.
 */
export const createOrderSender = () => {
  const sendOnce = createSingleSender<Ordered | Problem>()
  const leftOrders = new Set<LeftOrder>()
  /** What the student got after leaving, and hasn't heard of. */
  let untold: Quantities | undefined
  let latestReservation: Promise<void> | undefined

  const settleLeftOrders: RequestFunction<Ordered | Problem | undefined> = async (client) => {
    for (const left of leftOrders) {
      const { reservation, quantities, isCancelled } = left
      if (!(await isCancelled)) {
        const reply = await getCartStatus(reservation)(client)
        if (reply.kind === "ok" && reply.cartStatus === "completed") {
          leftOrders.delete(left)
          return { kind: "ok", quantities }
        }
        if (!isGivenBack(reply)) {
          const answer = reply.kind === "ok" ? await cancelPurchase(reservation)(client) : reply
          if (answer.kind !== "ok") return answer
        }
      }
      leftOrders.delete(left)
    }
    return undefined
  }

  const sendFree = (send: RequestFunction<Ordered | Problem>, quantities: Quantities, find: Find) => {
    // The shop takes a while over each order.
    const processedAt = Date.now() + PROCESSING_TIME
    return sendOnce("free", send, async (client) => {
      let found = await find(client)
      while (!found && Date.now() < processedAt) {
        await delay(LOOK_INTERVAL)
        found = await find(client)
      }
      return found?.kind === "ok" ? { kind: "ok", quantities } : (found as Problem | undefined)
    })
  }

  return {
    send(
      order: InitPurchaseDto,
      quantities: Quantities,
      search: OrderSearch,
      isLeft: () => boolean,
    ): RequestFunction<Ordered | Problem> {
      // The buyer may leave while the server is asked for what came before.
      const reserve: RequestFunction<Ordered | Problem> = async (client, config) => {
        if (isLeft()) return { kind: "cancelled" }
        const result = await initPurchase(order)(client, config)
        return result.kind === "ok" ? { ...result, quantities } : result
      }
      const searchAndReserve: typeof reserve = async (client, config) => {
        const begun = await search(client)
        return begun.kind === "ok" ? sendFree(reserve, quantities, begun.find)(client, config) : begun
      }
      const isFree = order.payload.calculatedSum === 0
      const sendNew = isFree ? searchAndReserve : reserve
      const before = latestReservation

      return async (client, config) => {
        // A late answer to what is free comes when it is the student's already.
        if (isFree) await before
        const earlier = untold ? { kind: "ok" as const, quantities: untold } : await settleLeftOrders(client)
        const result: Ordered | Problem = earlier ?? (await sendNew(client, config))
        if (result.kind === "ok" && !result.cartKey) untold = isLeft() ? result.quantities : undefined
        return result
      }
    },
    /** What ends once it is known what the order sent last has reserved, or how giving that up went. */
    follow(reservation: Promise<void>) {
      latestReservation = reservation
    },
    leave(order: LeftOrder) {
      leftOrders.add(order)
    },
  }
}

export type OrderSender = ReturnType<typeof createOrderSender>
