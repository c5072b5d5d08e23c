import { toGenerator } from "mobx-state-tree"

import { getApiError, type RequestConfig, type RequestFunction } from "@/services/api/ApiIndex"
import { logger } from "@/utils/logger/LoggerIndex"

import type { Flow } from "./asyncAction"
import type { Environment } from "./Environment"
import { pressClock } from "./pressClock"
import type { OperationState, OperationStatus, RequestOutcome } from "./status"

/** The reply of a request that succeeded. */
export type Good<Result> = Extract<Result, { kind: "ok" }>

/**
 * The usual life of a store's operation: "pending" while the request is out, then "done" once `onOk` has
 * taken in the reply, or "error" with the API's error. Failures are logged, never thrown. The result says which.
 */
export function* runRequest<Name extends string, Result extends { kind: string }>(
  self: OperationState<Name> & { readonly env: Environment },
  name: Name,
  request: RequestFunction<Result>,
  onOk?: (result: Good<Result>) => void,
  config?: RequestConfig,
): Flow<RequestOutcome> {
  const operation = self as Record<string, unknown>
  const settle = <Status extends OperationStatus>(status: Status, error?: unknown) => {
    operation[`${name}Status`] = status
    operation[`${name}Error`] = error
    return status
  }

  settle("pending")
  const takeReply = pressClock.startRequest()
  try {
    const result = yield* toGenerator(self.env.api.call(request, config))
    if (result.kind === "ok") {
      takeReply(() => onOk?.(result as Good<Result>))
      return settle("done")
    }
    logger.apiError(result)
    return settle("error", getApiError(result))
  } catch (error) {
    logger.error(error)
    return settle("error")
  }
}
