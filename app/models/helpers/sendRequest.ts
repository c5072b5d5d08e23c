import { toGenerator } from "mobx-state-tree"

import type { RequestFunction } from "@/services/api/ApiIndex"
import { logger } from "@/utils/logger/LoggerIndex"

import type { Flow } from "./asyncAction"
import type { Environment } from "./Environment"

/** Sends a request that has no status of its own, and tells whether it went well. Failures are logged. */
export function* sendRequest(
  self: { readonly env: Environment },
  request: RequestFunction<{ kind: string }>,
): Flow<boolean> {
  try {
    const result = yield* toGenerator(self.env.api.call(request))
    if (result.kind === "ok") return true
    logger.apiError(result)
  } catch (error) {
    logger.error(error)
  }
  return false
}
