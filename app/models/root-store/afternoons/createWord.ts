import { compareStructural } from "mobx"

import type { Outcome } from "./Matter"

/** What a student has said in one matter, and may find at the server for it. */
export const createWord = (before: unknown) => {
  let possible: unknown[] = [before]
  /** What was on its way at a sign-out may still arrive after all that was said later. */
  const late: unknown[] = []
  let latest: object | undefined

  return {
    /** A sign-out has kept the student from hearing how it went. */
    isUnclear: () => late.length > 0,
    say(value: unknown) {
      const change = {}
      latest = change
      possible.push(value)
      return {
        /** `isCertain` where no answers get lost. Once something else was said, no outcome is. */
        hear(outcome: Outcome, isCertain: boolean) {
          if (change !== latest) return
          if (outcome === "done" || (outcome === "shows" && isCertain)) possible = [value]
          if (outcome === "refused" && isCertain) possible.pop()
        },
        leave() {
          late.push(value)
        },
      }
    },
    mayBe: (saved: unknown) => [...late, ...possible].some((value) => compareStructural(value, saved)),
    describe: () => possible.map((value) => JSON.stringify(value)).join(" or "),
  }
}
