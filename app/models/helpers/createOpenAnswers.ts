import { action, observable, when } from "mobx"

import { delay } from "@/utils/delay"

/** Keeps track of answers that are still to come. */
export const createOpenAnswers = () => {
  const open = observable.set<Promise<unknown>>([], { deep: false })

  return {
    add: action((answer: Promise<unknown>) => {
      const end: Promise<unknown> = answer.catch(() => {}).then(action(() => open.delete(end)))
      open.add(end)
    }),
    isEmpty: () => open.size === 0,
    /** Nobody waits for them any more. */
    forget: action(() => open.clear()),
    /** Ends when all so far have come. */
    allAnswered: (): Promise<unknown> => Promise.all(open),
    /** Waits for those that begin meanwhile, too, also with what an answer leads to. */
    async whenEmpty() {
      while (open.size > 0) {
        await when(() => open.size === 0)
        // Whoever has asked for an answer hears of it only now.
        await delay(0)
      }
    },
  }
}
