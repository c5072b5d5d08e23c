/*
 * Posts a question about an activity and returns the key that the server gives it.
 */
import type { HttpClient } from "../HttpClient"
import { getApiProblem } from "../getApiProblem"
import { pathSegment } from "../pathSegment"

type Question = { activityKey: string; question: string }

export const postQuestion =
  ({ activityKey, question }: Question) =>
  async (client: HttpClient) => {
    const path = `/v3/activities/activity/${pathSegment(activityKey)}/questions`
    const response = await client.post<string>(path, { question })
    // The whole body is the key, a bare string, so nothing needs mapping. A failure goes to
    // getApiProblem.
    return response.ok ? { kind: "ok" as const, questionKey: response.data } : getApiProblem(response)
  }
