/*
 * Plays one student on a shared phone: signing in and out, loading, and changing things at random,
 * while keeping count of what the app has answered. For each matter a word records what was said
 * and heard, and `checkSaved` holds the server's state against it. `checkShown` compares the app
 * with the server and expects all answers to be in. Changes that wait for an answer are in `open`,
 * which belongs to a single visit and is replaced at sign-out.
 */
import { compareStructural } from "mobx"

import { SIGN_OUT_LIMIT } from "../../auth/AuthServiceModel"
import type { Phone } from "../../helpers/play/createPhone"
import type { Random } from "../../helpers/play/createRandom"
import { promise } from "../../helpers/play/createStory"
import type { Network } from "./createNetwork"
import { createWord } from "./createWord"
import type { Matter, Topic } from "./Matter"
import type { Server } from "./openServer"
import { type Person, sayAs } from "./people"

type Place = {
  phone: Phone
  network: Network
  server: Server
  random: Random
  tell: (line: string) => void
}

/** One of those who share the phone. They change what the app shows, and know what it has told them. */
export const createStudent = (
  person: Person,
  { matters, loads }: Topic,
  { phone, network, server, random, tell }: Place,
) => {
  const { name } = person
  // Starts from what the server has now, so the state must be ready before the student is created.
  // The matter objects themselves are the keys.
  const words = new Map(matters.map((matter) => [matter, createWord(matter.find(server.state, person))]))
  let wordCount = 0
  let refused: Matter<unknown> | undefined
  let isTryingAgain = false
  /** What the app hasn't told yet. */
  let open = new Set<ReturnType<ReturnType<typeof createWord>["say"]>>()

  /** Without one, the app shows no more than that it is loading. */
  const hasAccount = () => phone.rootStore.accountService.hasAccount

  const student = {
    hasLoaded: () =>
      hasAccount() && matters.every((matter) => matter.read(phone.rootStore, person) !== undefined),
    /** People leave when they shouldn't: most often while the app looks what has become of an earlier try. */
    willLeave: () => random.chance(open.size === 0 ? 0.05 : isTryingAgain ? 0.5 : 0.2),
    isUnclear: () => [...words.values()].some((word) => word.isUnclear()),
    async signIn() {
      tell(`${name} signs in`)
      await phone.signIn(person.email)
      student.load()
    },
    async signOut() {
      tell(`${name} signs out`)
      const start = Date.now()
      await phone.signOut()
      tell(`${name} has signed out`)
      // A sign-out that took the whole limit may have given up on a change. Only a quicker one, on
      // a network without trouble, proves that the open changes are done.
      const hasWaited = Date.now() - start >= SIGN_OUT_LIMIT
      for (const change of open) {
        if (hasWaited || network.trouble > 0) change.leave()
        else change.hear("done", true)
      }
      // A new set instead of an emptied one: answers from this visit still hold the old set and
      // know by it that they come too late.
      open = new Set()
    },
    load() {
      if (!hasAccount()) void phone.rootStore.accountService.getAccount()
      loads.forEach((load) => void load(phone.rootStore, person))
    },
    loadOne: () => void random.pick(loads)(phone.rootStore, person),
    say() {
      if (!hasAccount()) return
      // After a refusal, nine tries in ten go back to the same matter.
      isTryingAgain = refused !== undefined && random.chance(0.9)
      const matter = isTryingAgain ? refused! : random.pick(matters)
      const word = words.get(matter)!
      const shown = matter.read(phone.rootStore, person)
      if (shown === undefined || (matter.isOnce && word.isUnclear())) return
      // The count goes up even if nothing comes of it, so the numbers may have gaps but don't
      // repeat.
      const value = matter.invent(sayAs(person, ++wordCount), shown)
      if (value === undefined) return

      tell(`${name} sets ${matter.name} to ${JSON.stringify(value)}`)
      const change = word.say(value)
      // Keeps hold of this visit's set, since `open` may be another one by the time the answer
      // comes.
      const visit = open
      visit.add(change)
      void matter.change(phone.rootStore, value, person).then((outcome) => {
        // The student has signed out meanwhile, and `signOut` has already settled this change.
        if (visit !== open) return
        open.delete(change)
        change.hear(outcome, !network.loses)
        // Only the latest outcome counts: a success with another matter clears an earlier refusal.
        refused = outcome === "refused" ? matter : undefined
        tell(`  ${name} hears of ${matter.name} ${JSON.stringify(value)}: ${outcome ?? "nothing"}`)
      })
    },
    /** The app shows what the server has. */
    checkShown(isAllLoaded: boolean) {
      promise(open.size === 0, `${name} was never told how a change went.`)
      for (const matter of matters) {
        const [shown, saved] = [matter.read(phone.rootStore, person), matter.find(server.state, person)]
        // Something that hasn't loaded passes as long as not everything is expected to be there. A
        // value that differs from the server's fails in either case.
        promise(
          compareStructural(shown, saved) || (shown === undefined && !isAllLoaded),
          `${name} sees ${JSON.stringify(shown)} as ${matter.name}, and the server has ${JSON.stringify(saved)}.`,
        )
      }
    },
    /** The server has what was said last, unless the student was told that it doesn't. */
    checkSaved() {
      for (const [matter, word] of words) {
        const saved = matter.find(server.state, person)
        promise(
          word.mayBe(saved),
          `The server has ${JSON.stringify(saved)} as ${name}'s ${matter.name}, which should be ${word.describe()}.`,
        )
      }
    },
  }
  return student
}

export type Student = ReturnType<typeof createStudent>
