import { getApiProblem } from "../getApiProblem"
import type { HttpClient } from "../HttpClient"
import { guarded } from "../readBody"

export const createAccountV5 = (body: object) => async (client: HttpClient) => {
  const response = await client.patch<{ userKey: string }>("/v5/create-account", body)
  if (!response.ok) return getApiProblem(response)

  return guarded("PATCH v5/create-account", response, ({ userKey }) => ({ userKey }))
}
