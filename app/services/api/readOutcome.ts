import type { ApiResponse } from "apisauce"

import type { GeneralApiProblem } from "./GeneralApiProblem"
import { getApiProblem } from "./getApiProblem"

/** The result of a request of which only matters whether it went well. */
export const readOutcome = (response: ApiResponse<unknown>): { kind: "ok" } | GeneralApiProblem =>
  response.ok ? { kind: "ok" } : getApiProblem(response)
