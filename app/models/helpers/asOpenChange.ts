import type { RequestFunction } from "@/services/api/ApiIndex"
import { asChange } from "@/services/api/asChange"

import { openChanges } from "./openChanges"

/** Gives a request that changes something on the server, and may need several steps, its time before a sign-out. */
export const asOpenChange =
  <Result>(request: RequestFunction<Result>): RequestFunction<Result> =>
  (client, config) => {
    const answer = asChange(request)(client, config)
    openChanges.add(answer)
    return answer
  }
