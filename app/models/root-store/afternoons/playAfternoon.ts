/*
 * Plays one afternoon out of a seed: random steps with pauses in between, then a check of what the
 * app shows and the server keeps. `playOn` must come first, as `checkAll` judges what it has left
 * behind. Broken promises and other errors end up in the same `catch`, which turns them into the
 * story, while a good afternoon gives `undefined`.
 */
import { identityProvider } from "@/platform/identity/identityProvider"
import { updates } from "@/platform/updates/updates"
import { Time } from "@/utils/Time"

import { openChanges } from "../../helpers/openChanges"
import { pass } from "../../helpers/play/clock"
import { createPhone } from "../../helpers/play/createPhone"
import { createRandom } from "../../helpers/play/createRandom"
import { createStory, promise } from "../../helpers/play/createStory"
import { createNetwork } from "./createNetwork"
import { createStudent, type Student } from "./createStudent"
import type { Topic } from "./Matter"
import type { Server } from "./openServer"
import { people } from "./people"

export const START = new Date("2026-03-06T14:00:00")
const PAUSES = [0, 0, 0, 0.1, 0.5, 1, 2, 5].map((seconds) => seconds * Time.SECOND)

/** Two students with one phone. Gives the story of an afternoon on which the app breaks a promise, or fails. */
export const playAfternoon = async (
  seed: number,
  { matters, loads, isAboutLosses }: Topic,
  server: Server,
): Promise<string | undefined> => {
  const random = createRandom(seed)
  jest.setSystemTime(START)
  // Code that calls `Math.random` gets a seeded generator as well, apart from `random`, so its
  // calls don't shift the choices made here.
  Math.random = createRandom(-seed).next
  server.reopen()
  // `checkAll` leaves its last student signed in, so the next afternoon has to begin with a
  // sign-out.
  await identityProvider.signOut()

  const { tell, explain } = createStory(`Afternoon ${seed}`)
  const network = createNetwork(server, random, tell)
  const phone = createPhone(network.send)
  // With few matters, more of their requests meet.
  const topic = {
    loads,
    matters: isAboutLosses || random.chance(0.3) ? matters : [random.pick(matters), random.pick(matters)],
  }
  const students = people.map((person) =>
    createStudent(person, topic, { phone, network, server, random, tell }),
  )
  let holder: Student | undefined

  let hasCutOff = false
  jest.mocked(updates.restart).mockImplementation(async () => {
    tell("The app restarts")
    // `||=` keeps the first hit, so a later restart at a quiet moment can't clear it.
    hasCutOff ||= network.isChanging() && !network.loses
  })

  // The sign-out comes while the network still knows the holder's changes. They are forgotten
  // before the next student signs in, so they aren't taken for that student's.
  const handOver = async (next?: Student) => {
    await holder?.signOut()
    network.forgetChanges()
    holder = next
    await holder?.signIn()
  }
  const takeStep = async () => {
    if (!holder) {
      await handOver(random.pick(students))
      return pass(random.pick([0, 4]) * Time.SECOND)
    }
    if (holder.willLeave()) {
      const other = students.find((student) => student !== holder)
      // Three of the five entries pass the phone on, one gives it back to the same student, and
      // one leaves it with nobody until the next step picks a holder.
      return handOver(random.pick([other, other, other, holder, undefined]))
    }
    return random.chance(0.2) ? holder.loadOne() : holder.say()
  }
  const playOn = async () => {
    network.trouble = random.pick(isAboutLosses ? [0.3, 0.5] : [0, 0, 0.1, 0.3, 0.5])
    // Outside topics about losses, answers can get lost only where there is trouble at all.
    network.loses = isAboutLosses === true || (network.trouble > 0 && random.chance(0.5))
    for (let steps = random.between(8, 20); steps > 0; steps--) {
      await takeStep()
      await pass(random.pick(PAUSES))
    }
    // A change still open after five quiet minutes counts as one that will never end.
    await pass(5 * Time.MINUTE)
    tell("All is quiet")
    promise(openChanges.isEmpty(), "The app waits for an answer that never comes.")
  }
  const checkAll = async () => {
    promise(server.forged.length === 0, server.forged[0]!)
    promise(!hasCutOff, "The app has restarted while a change was on its way.")
    if (holder && !network.loses && !holder.isUnclear()) holder.checkShown(false)
    network.isWell = true
    for (const student of students) {
      if (holder === student) student.load()
      else await handOver(student)
      await pass(Time.SECOND)
      // Some of it needs what has come first.
      if (!student.hasLoaded()) student.load()
      await pass(Time.SECOND)
      student.checkShown(true)
      student.checkSaved()
    }
  }

  try {
    await playOn()
    await checkAll()
    return undefined
  } catch (error) {
    return explain(error)
  }
}
