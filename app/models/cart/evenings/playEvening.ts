/*
 * Plays one evening, fixed by its seed, against the given shop, and returns its story if a promise
 * breaks or anything throws, or undefined if all holds. First come random steps amid faults; then
 * the faults are switched off, and each buyer with hosts signs in, waits for their reservations to
 * end, has what they were told compared with the shop's record, and buys again. The network, the
 * steps and the pauses draw from one generator, so an added or moved draw changes what a seed
 * plays.
 */
import { identityProvider } from "@/platform/identity/identityProvider"
import { Time } from "@/utils/Time"

import { ARRIVAL_TIME } from "../OrderModel"
import { pass } from "../../helpers/play/clock"
import { type Buyer, createBuyer } from "./createBuyer"
import { createNetwork } from "./createNetwork"
import { createPhone } from "../../helpers/play/createPhone"
import { createRandom } from "../../helpers/play/createRandom"
import { createStory, promise } from "../../helpers/play/createStory"
import { createStudent } from "./createStudent"
import type { Shop } from "./openShop"
import { checkKnowledge } from "./promises"
import { takeStep } from "./takeStep"

/**
 * Without an offset, this is read in the time zone of the machine.
 */
export const START = new Date("2026-03-06T18:00:00")
/**
 * Zero stands twice, which makes no pause at all twice as likely as any other entry.
 */
const PAUSES = [0, 0, 0.3, 1, 2, 5, 15, 40, 270].map((seconds) => seconds * Time.SECOND)
/** Some are longer than a reservation lasts. */
const OFFLINE_PAUSES = [0, 0, 1, 2, 5, 15, 270, 2400].map((seconds) => seconds * Time.SECOND)
const APPROVAL_TIMES = [0, 0, 5, 10, 20].map((seconds) => seconds * Time.SECOND)
const PACES = [0.3, 3, 15, 60].map((seconds) => seconds * Time.SECOND)

/** Two students with one phone. Gives the story of an evening on which the app breaks a promise, or fails. */
export const playEvening = async (seed: number, shop: Shop): Promise<string | undefined> => {
  const random = createRandom(seed)
  jest.clearAllTimers()
  jest.setSystemTime(START)
  // Code that calls Math.random itself becomes repeatable too. It has a generator of its own, so
  // that its calls don't shift the draws of the evening.
  Math.random = createRandom(-seed).next
  shop.reopen()
  await identityProvider.signOut()

  const { tell, explain } = createStory(`Evening ${seed}`)
  const network = createNetwork(shop, random, tell)
  const phone = createPhone(network.send)
  const student = createStudent(phone, shop, tell)
  const buyers = ["Ada", "Otto"].map(createBuyer)

  // The student looks once for each wait, after the time has passed. That is why longer waits
  // below are cut into pieces.
  const wait = async (time: number) => {
    await pass(time)
    student.look()
  }
  /** It gets lost most often where that hurts. */
  const loseOrFindConnection = () => {
    const lossRate = student.checkout?.cart.mayBePaid ? 0.3 : 0.05
    // Offline, the chance is that of coming back: 0.25 a step, or about four steps for an outage.
    if (!random.chance(network.isOffline ? 0.25 : lossRate)) return
    network.isOffline = !network.isOffline
    tell(network.isOffline ? "The phone goes offline" : "The phone is online again")
  }
  const playOn = async () => {
    network.trouble = random.pick([0.05, 0.2, 0.4])
    for (let steps = random.between(10, 25); steps > 0; steps--) {
      if (random.chance(0.2)) shop.setPace(random.pick(PACES))
      shop.setApprovalTime(random.pick(APPROVAL_TIMES))
      if (random.chance(0.2)) shop.dropPayments()
      loseOrFindConnection()
      await takeStep(student, buyers, shop, random)
      await wait(random.pick(network.isOffline ? OFFLINE_PAUSES : PAUSES))
    }
    tell("From now on, the network is well")
    // The checks that follow demand success, so no fault may be left over from the random part.
    Object.assign(network, { trouble: 0, isOffline: false })
    shop.setPace(Time.SECOND)
    shop.setApprovalTime(0)
    student.turnBack()
    if (student.buyer) student.goHome()
  }
  const signIn = async (buyer: Buyer) => {
    if (student.buyer === buyer) return
    if (student.buyer) await student.signOut()
    await student.signIn(buyer)
  }
  const hearEverything = async (buyer: Buyer) => {
    const isForgotten = () =>
      shop.reservationsOf(buyer.userKey).some(({ cartKey }) => phone.hasHeardOf(cartKey))
    // The bound is inclusive: an ARRIVAL_TIME of ten minutes would give eleven waits.
    for (let waited = 0; waited <= ARRIVAL_TIME; waited += Time.MINUTE) await wait(Time.MINUTE)
    promise(!isForgotten(), `Something is still reserved for ${buyer.name}, and no screen shows it.`)
    // Nobody but the shop knows of a reservation whose key got lost, and it waits for six minutes.
    while (shop.reservationsOf(buyer.userKey).length > 0) await wait(Time.MINUTE)
    checkKnowledge(buyer, shop)
  }
  const buyAgain = async (buyer: Buyer) => {
    shop.liftLimits()
    for (const host of buyer.hosts) {
      await student.visitCheckout(host)
      const [first] = student.checkout?.getChoice() ?? []
      // A host that offers nothing is passed over without a promise.
      if (!first) continue
      student.enterPurchase({ [first.name]: 1 })
      if (student.checkout?.canReserve()) student.reserve()
      await wait(5 * Time.SECOND)
      await wait(Time.SECOND)
      if (student.checkout?.canPay()) student.pay("succeed")
      await wait(10 * Time.SECOND)
      promise(student.checkout!.cart.checkoutCompleted, `${buyer.name} can't buy anything of ${host.name}.`)
      student.goHome()
    }
  }

  try {
    await playOn()
    for (const buyer of buyers.filter(({ hosts }) => hosts.length > 0)) {
      await signIn(buyer)
      await hearEverything(buyer)
      await buyAgain(buyer)
    }
    return undefined
  } catch (error) {
    return explain(error)
  }
}
