import { getApiProblem } from "../getApiProblem"
import type { HttpClient } from "../HttpClient"
import { guarded } from "../readBody"

/** Counts the departments that the user follows. */
export const getDepartmentFollowCount = async (client: HttpClient) => {
  const response = await client.get<{ count: number }>("/v3/departments/follow-count")
  if (!response.ok) return getApiProblem(response)

  return guarded("GET v3/departments/follow-count", response, ({ count }) => ({ count }))
}
