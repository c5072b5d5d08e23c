import type { RequestFunction } from "./HttpClient"
import { mayBeDone } from "./mayBeDone"

type Answer = { kind: string }

/** Looks whether the server has what was sent: gives the answer that got lost, nothing, or why it can't tell. */
export type FindAnswer<Result extends Answer> = RequestFunction<Result | undefined>

type Options = {
  /** Of several, the server has the latest, and `find` can't tell them apart. */
  keepsLatest?: boolean
}

/**
 * For what the server must not take twice, such as a comment. Where an answer gets lost, it asks the server whether
 * that has taken the text; where this fails as well, the next try with the same text asks first.
 */
export const createSingleSender = <Result extends Answer>({ keepsLatest = false }: Options = {}) => {
  /** By their texts, as several may be out at once. The newest first: each looks only for what it was sent with. */
  const unanswered = new Map<string, FindAnswer<Result>[]>()

  return (text: string, send: RequestFunction<Result>, find: FindAnswer<Result>): RequestFunction<Result> =>
    async (client, config) => {
      if (keepsLatest && !unanswered.has(text)) unanswered.clear()
      for (const findEarlier of unanswered.get(text) ?? []) {
        const answer = await findEarlier(client)
        if (answer?.kind === "ok") unanswered.delete(text)
        if (answer) return answer
      }

      const result = await send(client, config)
      if (!mayBeDone(result)) {
        unanswered.delete(text)
        return result
      }
      // It may still be on its way, so that a later try asks again.
      unanswered.set(text, [find, ...(unanswered.get(text) ?? [])])
      const answer = await find(client)
      if (answer?.kind !== "ok") return result
      unanswered.delete(text)
      return answer
    }
}
