/*
 * Sends one user action as the body of a post, which isRepeatableRequest doesn't count among the
 * repeatable ones.
 */
import type { HttpClient } from "../HttpClient"
import { readOutcome } from "../readOutcome"

type UserActionDto = { action: string; targetKey: string | null; metadata: Record<string, unknown> | null }

export const dispatchUserActionEvent = (userAction: UserActionDto) => async (client: HttpClient) => {
  return readOutcome(await client.post("/v3/user-action", userAction))
}
