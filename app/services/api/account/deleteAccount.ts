import type { HttpClient } from "../HttpClient"
import { readOutcome } from "../readOutcome"
import { isRepeated } from "../retryFailedRequests"

const NO_SUCH_USER = [401, 404]

/** Once a request has gone out whose answer was lost, a server that no longer knows the user has deleted them. */
export const deleteAccount = (mayBeDeleted: boolean) => async (client: HttpClient) => {
  const response = await client.delete("/v3/users/user")
  const isDeleted = (mayBeDeleted || isRepeated(response)) && NO_SUCH_USER.includes(response.status ?? 0)
  return isDeleted ? { kind: "ok" as const } : readOutcome(response)
}
