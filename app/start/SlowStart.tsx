import { useEffect, useState } from "react"

import { splashScreen } from "@/platform/splashScreen/splashScreen"
import { SlowStartScreen } from "@/screens/gate/SlowStartScreen"
import { Time } from "@/utils/Time"
import { useLostConnection } from "@/utils/useLostConnection"

/** For all that the start waits for, together. */
const LIMIT = 10 * Time.SECOND

type SlowStartProps = {
  /** The start no longer waits for its gates, but the app isn't ready yet. */
  isGoingOn: boolean
  onGoOn: () => void
}

/** Says that the server doesn't answer, and lets the student go on without it. */
export const SlowStart = (props: SlowStartProps) => {
  const [isSlow, setIsSlow] = useState(false)
  // Without a connection there is a screen that says so.
  const hasLostConnection = useLostConnection()

  useEffect(() => {
    if (hasLostConnection) return
    const timer = setTimeout(() => {
      setIsSlow(true)
      splashScreen.hide()
    }, LIMIT)
    return () => {
      clearTimeout(timer)
      setIsSlow(false)
    }
  }, [hasLostConnection])

  return isSlow && <SlowStartScreen {...props} />
}
