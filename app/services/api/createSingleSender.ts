import type { RequestFunction } from "./HttpClient"
import { mayBeDone } from "./mayBeDone"

type Answer = { kind: string }

/** Looks whether the server has what was sent: gives the answer that got lost, nothing, or why it can't tell. */
export type FindAnswer<Result extends Answer> = RequestFunction<Result | undefined>

/**
 * For what the server must not take twice, such as a comment. Where an answer gets lost, it asks the server whether
 * that has taken the text; where this fails as well, the next try with the same text asks first.
 */
export const createSingleSender = <Result extends Answer>() => {
  /** The newest first: each looks only for what it was sent with. */
  let unanswered: { text: string; finds: FindAnswer<Result>[] } | undefined

  return (text: string, send: RequestFunction<Result>, find: FindAnswer<Result>): RequestFunction<Result> =>
    async (client, config) => {
      if (unanswered?.text === text) {
        for (const findEarlier of unanswered.finds) {
          const answer = await findEarlier(client)
          if (answer?.kind === "ok") unanswered = undefined
          if (answer) return answer
        }
      } else {
        unanswered = undefined
      }

      const result = await send(client, config)
      if (!mayBeDone(result)) {
        unanswered = undefined
        return result
      }
      // It may still be on its way, so that a later try asks again.
      unanswered = { text, finds: [find, ...(unanswered?.finds ?? [])] }
      const answer = await find(client)
      if (answer?.kind !== "ok") return result
      unanswered = undefined
      return answer
    }
}
