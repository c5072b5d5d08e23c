import { delay } from "@/utils/delay"
import { Time } from "@/utils/Time"

import { carry, type Send, type Trouble, troubles } from "../../helpers/play/carry"
import type { Random } from "../../helpers/play/createRandom"
import type { PlayedRequest } from "../../helpers/play/openBackend"
import type { Server } from "./openServer"

const LOSSES: Trouble[] = ["lost", "failed", "hanging", "gone", "gone", "gone"]

const PACES = [0.05, 0.5, 1, 2, 4].map((seconds) => seconds * Time.SECOND)
/** For some of the changes. Whoever sends them waits for longer: nothing arrives after it has been given up. */
const SLOWEST = 14 * Time.SECOND

/** What lies between the phone and the server. Requests and answers overtake each other. */
export const createNetwork = (server: Server, random: Random, tell: (line: string) => void) => {
  const changes = new Set<PlayedRequest>()

  const meetTrouble = ({ method }: PlayedRequest): Trouble | undefined => {
    const isChange = method !== "GET"
    if (network.isWell || !random.chance(isChange ? network.trouble : network.trouble / 4)) return undefined
    if (network.loses) return random.pick(LOSSES)
    return isChange ? "refused" : undefined
  }

  const send: Send = async (request) => {
    const { method, url, payload = "" } = request
    const trouble = meetTrouble(request)
    const isChange = method !== "GET"
    const pace = isChange && random.chance(0.1) ? SLOWEST : undefined
    const travel = async (note?: string) => {
      if (network.isWell) return delay(20)
      await delay((pace ?? random.pick(PACES)) * random.between(0.5, 1))
      const place = url.split("/").slice(3).join("/")
      if (note) tell(`    ${server.nameOf(request)}'s ${method} ${place} ${payload} ${note}`)
    }
    if (isChange) changes.add(request)
    try {
      return await carry(request, {
        trouble,
        travel: () => travel(trouble ? troubles[trouble] : "arrives"),
        travelBack: () => travel(trouble ? undefined : "is answered"),
        answer: server.answer,
        refusal: 400,
      })
    } finally {
      changes.delete(request)
    }
  }

  const network = {
    send,
    /** Something that the student has said is on its way. */
    isChanging: () => changes.size > 0,
    /** The student has signed out: nobody waits for it any more. */
    forgetChanges: () => changes.clear(),
    isWell: false,
    /** How likely a request meets one. */
    trouble: 0,
    /** Without that, changes are only refused, and the app knows all the time what the server has. */
    loses: false,
  }
  return network
}

export type Network = ReturnType<typeof createNetwork>
