import type { RequestFunction } from "@/services/api/ApiIndex"
import { logger } from "@/utils/logger/LoggerIndex"

import type { Environment } from "./Environment"
import type { Good } from "./runRequest"

/** Sends a request and gives its answer, if it went well. Failures are logged. */
export const getGoodAnswer = async <Result extends { kind: string }>(
  { api }: Environment,
  request: RequestFunction<Result>,
): Promise<Good<Result> | undefined> => {
  try {
    const result = await api.call(request)
    if (result.kind === "ok") return result as Good<Result>
    logger.apiError(result)
  } catch (error) {
    logger.error(error)
  }
  return undefined
}
