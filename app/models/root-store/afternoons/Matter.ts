import { Time } from "@/utils/Time"

import type { State } from "../../../../backend/createState"
import type { RootStore } from "../RootStore"
import type { Person } from "./people"

/** After this, whatever has no answer of its own shows how it went. */
export const ANSWER_LIMIT = 3 * Time.MINUTE

/**
 * What the app has said of a change: nothing to those who have signed out by then. Some changes just go on showing,
 * which is no proof where answers get lost.
 */
export type Outcome = "done" | "shows" | "refused" | undefined

/** Something that students change, as their screens do it. */
export type Matter<Value> = {
  name: string
  /** Nobody sends it again without knowing what has become of it. */
  isOnce?: true
  /** What they say next, if there is anything. `words` are new and carry their author's name. */
  invent(words: string, shown: Value): Value | undefined
  /** What the app shows, or nothing as long as it hasn't loaded that. */
  read(rootStore: RootStore, person: Person): Value | undefined
  change(rootStore: RootStore, value: Value, person: Person): Promise<Outcome>
  /** What the server has. */
  find(state: State, person: Person): Value
}

export type Topic = {
  /** Nothing else makes it hard. */
  isAboutLosses?: true
  matters: Matter<unknown>[]
  /** What the app asks the server for meanwhile. */
  loads: ((rootStore: RootStore, person: Person) => Promise<unknown>)[]
}

/** For what only shows whether the server has taken it. */
export const outcomeOf = (answer: boolean | string | undefined): Outcome =>
  answer === undefined ? undefined : answer === true || answer === "done" ? "done" : "refused"

type Press<Value> = Omit<Matter<Value>, "change"> & {
  press(rootStore: RootStore, value: Value, person: Person): Promise<unknown>
}

/** What shows at once, and is taken back where the server refuses it. */
export const pressed = <Value>({ press, ...matter }: Press<Value>): Matter<Value> => ({
  ...matter,
  async change(rootStore, value, person) {
    await press(rootStore, value, person)
    return matter.read(rootStore, person) === value ? "shows" : "refused"
  },
})
