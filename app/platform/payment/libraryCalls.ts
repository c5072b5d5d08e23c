import { Time } from "@/utils/Time"

/** How long the next payment waits for an earlier one. Its buyer sees the app, so no bank is asking for consent. */
const PATIENCE = 20 * Time.SECOND

let latest: Promise<unknown> = Promise.resolve()
let hurry = () => {}
const unanswered = new Set<Promise<unknown>>()

/**
 * The payment library holds one payment at a time: preparing the next one would break off a confirmation. Some of its
 * calls never end, though.
 */
export const libraryCalls = {
  /** Waits for earlier calls. Those that hang are given up. */
  inTurn: <Result>(run: () => Promise<Result>): Promise<Result> => {
    hurry()
    const turn = latest.then(run)
    latest = turn.catch(() => {})
    return turn
  },
  /**
   * What the library answers; nothing if the call is given up. Then `onLateAnswer` tells when it ends after all, and with
   * what, unless it has failed.
   */
  answerOf: <Answer>(call: Promise<Answer>, limit: number, onLateAnswer?: (answer?: Answer) => void) =>
    new Promise<Answer | undefined>((resolve, reject) => {
      let isOver = false
      const giveUp = () => {
        if (!isOver) unanswered.add(call)
        resolve(undefined)
      }
      const timer = setTimeout(giveUp, limit)
      hurry = () => setTimeout(giveUp, PATIENCE)
      const end = (answer?: Answer) => {
        isOver = true
        clearTimeout(timer)
        if (unanswered.delete(call)) onLateAnswer?.(answer)
      }
      call.then(end, () => end())
      call.then(resolve, reject)
    }),
  /** On Android, the answer to a call that was given up may come in place of that to a later one. */
  areInDoubt: () => unanswered.size > 0,
}
