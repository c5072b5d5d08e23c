import { useEffect, useState } from "react"

import { useInternetReachable } from "@/platform/network/useInternetReachable"
import { Time } from "@/utils/Time"
import { delay } from "@/utils/delay"
import { useLostConnection } from "@/utils/useLostConnection"
import { useSyncedRef } from "@/utils/useSyncedRef"
import { useEvent } from "@/utils/useEvent"

const RETRY_DELAY = 2 * Time.SECOND
const MAX_FAILURES = 3

/**
 * Runs a check of the start once there is a connection, until it has an outcome. `check` resolves to
 * undefined when the server's answer was of no use. After the third such answer `fallback` has to do:
 * a server in trouble must not keep the user at the splash screen.
 */
export const useStartCheck = <Outcome>(
  check: () => Promise<Outcome | undefined>,
  fallback: Outcome,
): Outcome | "pending" => {
  const [outcome, setOutcome] = useState<Outcome>()
  const isConnectionLost = useLostConnection()
  const isReachable = useSyncedRef(useInternetReachable())
  const isDue = outcome === undefined

  const runCheck = useEvent(check)
  const getFallback = useEvent(() => fallback)
  useEffect(() => {
    if (!isDue || isConnectionLost) return
    let isSuperseded = false

    const run = async () => {
      let failures = 0
      while (!isSuperseded) {
        const result = await runCheck()
        // Without a connection, the no-network screen is about to show: that says nothing about the server.
        if (result === undefined && isReachable.current !== false) failures += 1
        const found = failures < MAX_FAILURES ? result : getFallback()

        if (isSuperseded) return
        if (found !== undefined) return setOutcome(found)
        await delay(RETRY_DELAY)
      }
    }
    void run()

    return () => {
      isSuperseded = true
    }
  }, [isDue, isConnectionLost, isReachable, runCheck, getFallback])

  return outcome ?? "pending"
}
