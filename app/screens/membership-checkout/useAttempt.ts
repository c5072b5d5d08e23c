import { useState } from "react"
import type { RequestOutcome } from "@/models/helpers/status"

/** Runs a student's request, and remembers that it failed until the next one. */
export const useAttempt = () => {
  const [hasFailed, setHasFailed] = useState(false)

  /** Tells whether it succeeded. */
  const attempt = async (request: () => Promise<RequestOutcome | undefined>) => {
    setHasFailed(false)
    const outcome = await request()
    if (outcome === "error") setHasFailed(true)
    return outcome === "done"
  }
  return { attempt, hasFailed, forgetFailure: () => setHasFailed(false) }
}
