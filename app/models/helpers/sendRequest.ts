import { toGenerator } from "mobx-state-tree"

import type { RequestFunction } from "@/services/api/ApiIndex"

import type { Flow } from "./asyncAction"
import type { Environment } from "./Environment"
import { isAccepted } from "./isAccepted"

/** Sends a request that has no status of its own, and tells whether it went well. Failures are logged. */
export function* sendRequest(
  self: { readonly env: Environment },
  request: RequestFunction<{ kind: string }>,
): Flow<boolean> {
  return yield* toGenerator(isAccepted(self.env, request))
}
