import { type IStateTreeNode, isAlive } from "mobx-state-tree"

import type { RequestFunction } from "@/services/api/ApiIndex"
import { asChange } from "@/services/api/asChange"

import type { Choice } from "./createChoice"
import type { Environment } from "./Environment"
import { isAccepted } from "./isAccepted"
import { pressClock } from "./pressClock"

/**
 * Asks the server for what a press already shows, and tells whether it took it. Where it didn't, the press is
 * taken back. Each record has one request out at a time: a press waits for the answer to the one before, and is
 * left out when another has replaced it by then.
 */
export const sendToggles = <Value>(
  self: IStateTreeNode & { readonly env: Environment },
  toggles: readonly Choice<Value>[],
  wish: Value,
  request: RequestFunction<{ kind: string }>,
): Promise<boolean> => {
  const { env } = self
  const presses = toggles.map((toggle) => toggle.press())

  const send = async () => {
    if (presses.some(({ hasToWait }) => hasToWait)) await Promise.all(toggles.map(({ answered }) => answered))
    // After a sign-out, the request would go out in the next user's name.
    if (!isAlive(self) || presses.every((press) => press.isReplaced())) return false

    const isTaken = presses.every((press) => press.isDone(wish)) || (await isAccepted(env, asChange(request)))
    if (isAlive(self)) presses.forEach((press) => press.end(wish, isTaken))
    return isTaken
  }

  const answer = send()
  for (const toggle of toggles) toggle.answered = answer
  pressClock.open(answer)
  return answer
}
