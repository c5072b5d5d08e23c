import { delay } from "@/utils/delay"

/** Keeps track of answers that are still to come. */
export const createOpenAnswers = () => {
  const open = new Set<Promise<unknown>>()

  return {
    add(answer: Promise<unknown>) {
      const end: Promise<unknown> = answer.catch(() => {}).then(() => open.delete(end))
      open.add(end)
    },
    isEmpty: () => open.size === 0,
    /** Ends when all so far have come. */
    allAnswered: (): Promise<unknown> => Promise.all(open),
    /** Waits for those that begin meanwhile, too, also with what an answer leads to. */
    async whenEmpty() {
      while (open.size > 0) {
        await Promise.all(open)
        // Whoever has asked for an answer hears of it only now.
        await delay(0)
      }
    },
  }
}
