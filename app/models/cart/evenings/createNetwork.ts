import { delay } from "@/utils/delay"
import { Time } from "@/utils/Time"

import type { Random } from "./createRandom"
import type { Shop, ShopRequest } from "./openShop"

const troubles = {
  late: "is answered late",
  lost: "is carried out, but its answer gets lost",
  failed: "is carried out, and then the server fails",
  hanging: "is carried out, but never answered",
  stuck: "hangs on its way",
  refused: "is refused",
  gone: "never arrives",
}
type Trouble = keyof typeof troubles

const CONFIRMATION = "/payment-provider/confirm"
/** What the provider waits for until the buyer's bank has said yes. */
const BANK_TIME = 5 * Time.SECOND

const never = () => new Promise<never>(() => {})
const breakConnection = () => {
  throw Object.assign(new Error("The connection broke"), { code: "ERR_NETWORK" })
}

const names: Record<string, string> = {
  "/student-app/v3/purchase/init": "The order",
  "/student-app/v3/purchase/status": "The question how the order stands",
  "/student-app/v3/purchase/cancel": "The cancellation",
  "/payment-provider/sheet": "The preparation of the payment",
  [CONFIRMATION]: "The payment",
}

export type Send = (request: ShopRequest) => Promise<{ status: number; body: string }>

/** What lies between the phone and the backend, with its troubles. */
export const createNetwork = (shop: Shop, random: Random, tell: (line: string) => void) => {
  const send: Send = async (request) => {
    if (network.isOffline) return random.chance(0.8) ? breakConnection() : never()
    const trouble = random.chance(network.trouble)
      ? random.pick(Object.keys(troubles) as Trouble[])
      : undefined
    if (trouble) tell(`  ${names[request.url] ?? `${request.method} ${request.url}`} ${troubles[trouble]}`)

    await delay(random.between(20, 200))
    if (trouble === "refused") return { status: 503, body: "" }
    if (trouble === "gone") return breakConnection()
    if (trouble === "stuck") return never()

    const { statusCode, body } = await shop.answer(request)
    if (trouble === "hanging") return never()
    if (request.url === CONFIRMATION) await delay(random.between(0, BANK_TIME))
    await delay(trouble ? random.between(Time.SECOND, 40 * Time.SECOND) : 50)
    if (trouble === "lost" || network.isOffline) return breakConnection()
    return trouble === "failed" ? { status: 500, body: "" } : { status: statusCode, body }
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
