import { toGenerator } from "mobx-state-tree"

import { getApiError, type RequestConfig, type RequestFunction } from "@/services/api/ApiIndex"
import { logger } from "@/utils/logger/LoggerIndex"

import type { Flow } from "./asyncAction"
import type { Environment } from "./Environment"
import type { OperationState } from "./status"

type Good<Result> = Extract<Result, { kind: "ok" }>

/**
 * The usual life of a store's operation: "pending" while the request is out, then "done" once `onOk` has
 * taken in the reply, or "error" with the API's error. Failures are logged, never thrown.
 */
export function* runRequest<Name extends string, Result extends { kind: string }>(
  self: OperationState<Name> & { readonly env: Environment },
  name: Name,
  request: RequestFunction<Result>,
  onOk?: (result: Good<Result>) => void,
  config?: RequestConfig,
): Flow {
  const operation = self as Record<string, unknown>
  const settle = (status: string, error?: unknown) => {
    operation[`${name}Status`] = status
    operation[`${name}Error`] = error
  }

  settle("pending")
  try {
    const result = yield* toGenerator(self.env.api.call(request, config))
    if (result.kind === "ok") {
      onOk?.(result as Good<Result>)
      settle("done")
    } else {
      settle("error", getApiError(result))
      logger.apiError(result)
    }
  } catch (error) {
    settle("error")
    logger.error(error)
  }
}
