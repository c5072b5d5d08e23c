import type { ApiResponse } from "apisauce"

import type { BadData, GeneralApiProblem } from "./GeneralApiProblem"
import { getApiProblem } from "./getApiProblem"
import { readAnswer } from "./unreadableAnswers"

/**
 * The result of a request whose answer has a body: its mapped fields, or what went wrong. A missing body, or
 * one that the mapper can't read, is "bad-data".
 */
export const readBody = <Body, Fields extends object>(
  requestName: string,
  response: ApiResponse<Body, unknown>,
  map: (body: Body) => Fields,
): ({ kind: "ok" } & Fields) | BadData | GeneralApiProblem => {
  if (!response.ok) return getApiProblem(response)

  const body = response.data as Body | null | undefined
  // An answer without content reaches us as an empty text.
  if (body === undefined || body === null || body === "") {
    return { kind: "bad-data", error: new Error(`${requestName} response data is undefined`) }
  }

  try {
    return readAnswer(requestName, () => ({ kind: "ok", ...map(body) }))
  } catch (error) {
    return { kind: "bad-data", error }
  }
}
