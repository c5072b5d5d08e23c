import type { RequestFunction } from "@/services/api/ApiIndex"
import { logger } from "@/utils/logger/LoggerIndex"

import type { Environment } from "./Environment"

/** Sends a request and tells whether it went well. Failures are logged. */
export const isAccepted = async (
  { api }: Environment,
  request: RequestFunction<{ kind: string }>,
): Promise<boolean> => {
  try {
    const result = await api.call(request)
    if (result.kind === "ok") return true
    logger.apiError(result)
  } catch (error) {
    logger.error(error)
  }
  return false
}
