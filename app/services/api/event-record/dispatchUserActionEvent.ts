import { getApiProblem } from "../getApiProblem"
import type { HttpClient } from "../HttpClient"

type UserActionDto = { action: string; targetKey: string | null; metadata: Record<string, unknown> | null }

export const dispatchUserActionEvent = (userAction: UserActionDto) => async (client: HttpClient) => {
  const response = await client.post("/v3/user-action", userAction)
  return response.ok ? ({ kind: "ok" } as const) : getApiProblem(response)
}
