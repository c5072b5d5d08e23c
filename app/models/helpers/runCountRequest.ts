import type { RequestFunction } from "@/services/api/ApiIndex"

import type { Flow } from "./asyncAction"
import type { Environment } from "./Environment"
import { pressClock } from "./pressClock"
import { runRequest } from "./runRequest"
import type { OperationState } from "./status"

/**
 * Loads a number that the user's own presses change as well, such as how many companies they follow. One that
 * the server counted during a press is asked for again: nobody can tell whether it includes the press.
 */
export function* runCountRequest<Name extends string, Result extends { kind: string }>(
  self: OperationState<Name> & { readonly env: Environment },
  name: Name,
  request: RequestFunction<Result>,
  onCount: (result: Extract<Result, { kind: "ok" }>) => void,
): Flow {
  let isUpToDate = false
  while (!isUpToDate) {
    const outcome = yield* runRequest(self, name, request, (result) => {
      isUpToDate = pressClock.isUpToDate()
      if (isUpToDate) onCount(result)
    })
    if (outcome === "error") return
    if (!isUpToDate) yield pressClock.allAnswered()
  }
}
