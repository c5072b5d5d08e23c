/*
 * Turns a failed apisauce response into one of the app's problem kinds. The failure class decides
 * first; for server and client errors the answer's body is read as well, where extractError
 * reports a form that it doesn't know. Connection failures, timeouts and unknown errors are marked
 * temporary, a cancelled request isn't.
 */
import type { ApiResponse } from "apisauce"

import { extractError } from "./extractError"
import type { ClientProblemKind, GeneralApiProblem } from "./GeneralApiProblem"
import { isHandledResponseError } from "./ResponseError"
import { isRepeated } from "./retryFailedRequests"

const kindByStatus: Record<number, ClientProblemKind> = {
  400: "bad-request",
  401: "unauthorized",
  403: "forbidden",
  404: "not-found",
}

/** A server that answers so hasn't read the request, though an earlier try may have reached it. */
const OUT_OF_SERVICE = 503

/** Names the failure of a response that is not `ok`. */
export const getApiProblem = (response: ApiResponse<unknown>): GeneralApiProblem => {
  switch (response.problem) {
    case "CONNECTION_ERROR":
    case "NETWORK_ERROR":
      return { kind: "cannot-connect", temporary: true }
    case "TIMEOUT_ERROR":
      return { kind: "timeout", temporary: true }
    case "UNKNOWN_ERROR":
      return { kind: "unknown", temporary: true }
    case "SERVER_ERROR":
      // A first try answered with 503 gets isRefusal: true; with 500, or with 503 after a repeat,
      // false is spread and adds no field.
      return {
        kind: "server",
        error: extractError(response),
        ...(response.status === OUT_OF_SERVICE && !isRepeated(response) && { isRefusal: true }),
      }
    case "CANCEL_ERROR":
      return { kind: "cancelled" }
    case "CLIENT_ERROR":
      return getClientProblem(response)
    default:
      // An ok response has the problem null and would end here too, so callers must check ok
      // first.
      throw new Error(`Unexpected failure class: ${response.problem}`)
  }
}

const getClientProblem = (response: ApiResponse<unknown>): GeneralApiProblem => {
  const error = (response.data as { error?: unknown } | null | undefined)?.error
  // Comes before the status, so a handled error behind a 401 is "api-error", not "unauthorized".
  if (isHandledResponseError(error)) return { kind: "api-error", error }

  // A status outside the table, such as 429, becomes "rejected"; so does a missing one, which is
  // looked up as 0.
  return { kind: kindByStatus[response.status ?? 0] ?? "rejected", error: extractError(response) }
}
