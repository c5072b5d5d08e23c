import type { RequestFunction } from "@/services/api/ApiIndex"

import type { Environment } from "./Environment"
import { getGoodAnswer } from "./getGoodAnswer"

/** Sends a request and tells whether it went well. Failures are logged. */
export const isAccepted = async (
  environment: Environment,
  request: RequestFunction<{ kind: string }>,
): Promise<boolean> => (await getGoodAnswer(environment, request)) !== undefined
