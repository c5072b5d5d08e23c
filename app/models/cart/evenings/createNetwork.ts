/*
 * Takes the phone's requests to the shop and brings back the answers, with random delays and
 * troubles on the way. `carry` does the transport, and each trouble is told in a line of the
 * evening's story. `trouble` and `isOffline` are read anew for each request, so whoever holds the
 * network can change them while the evening goes on.
 */
import { delay } from "@/utils/delay"
import { Time } from "@/utils/Time"

import { breakConnection, carry, type Send, type Trouble, troubles } from "../../helpers/play/carry"
import type { Random } from "../../helpers/play/createRandom"
import type { Shop } from "./openShop"

const CONFIRMATION = "/payment-provider/confirm"
/** What the provider waits for until the buyer's bank has said yes. */
const BANK_TIME = 5 * Time.SECOND

const names: Record<string, string> = {
  "/student-app/v3/purchase/init": "The order",
  "/student-app/v3/purchase/status": "The question how the order stands",
  "/student-app/v3/purchase/cancel": "The cancellation",
  "/payment-provider/sheet": "The preparation of the payment",
  [CONFIRMATION]: "The payment",
}

/** What lies between the phone and the backend, with its troubles. */
export const createNetwork = (shop: Shop, random: Random, tell: (line: string) => void) => {
  const send: Send = async (request) => {
    // One in five of these requests never settles at all, so whoever sends it needs a time limit
    // of their own.
    if (network.isOffline) return random.chance(0.8) ? breakConnection() : new Promise<never>(() => {})
    const trouble = random.chance(network.trouble)
      ? random.pick(Object.keys(troubles) as Trouble[])
      : undefined
    if (trouble) tell(`  ${names[request.url] ?? `${request.method} ${request.url}`} ${troubles[trouble]}`)

    const reply = await carry(request, {
      trouble,
      answer: shop.answer,
      refusal: 503,
      travel: () => delay(random.between(20, 200)),
      async travelBack() {
        if (request.url === CONFIRMATION) await delay(random.between(0, BANK_TIME))
        // Comes on top of the bank's time. With 5 seconds there and 40 here, a payment's answer
        // can be 45 seconds late.
        await delay(trouble ? random.between(Time.SECOND, 40 * Time.SECOND) : 50)
      },
    })
    // Asked again, as the connection may have gone meanwhile. The shop may then have carried out a
    // request whose answer is lost.
    return network.isOffline ? breakConnection() : reply
  }

  const network = {
    send,
    /** How likely a request meets one. */
    trouble: 0,
    isOffline: false,
  }
  return network
}

export type Network = ReturnType<typeof createNetwork>
