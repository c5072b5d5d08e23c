import { useEffect, useState } from "react"

import { Box } from "@/components/box/Box"
import { Spinner } from "@/components/spinner/Spinner"
import { updates } from "@/platform/updates/updates"
import { Time } from "@/utils/Time"
import { logger } from "@/utils/logger/logger"
import { useSyncedRef } from "@/utils/useSyncedRef"

const LIMIT = 30 * Time.SECOND

type ReloaderProps = {
  /** Called when the update fails or takes too long. */
  onGiveUp: () => void
}

/** Installs a critical update in place of the app's start. */
export const Reloader = ({ onGiveUp }: ReloaderProps) => {
  const [isSlow, setIsSlow] = useState(false)
  const latestOnGiveUp = useSyncedRef(onGiveUp)

  useEffect(() => {
    const timer = setTimeout(() => setIsSlow(true), Time.SECOND / 2)
    return () => clearTimeout(timer)
  }, [])

  useEffect(() => {
    let hasEnded = false

    const giveUp = (error: unknown) => {
      if (hasEnded) return
      hasEnded = true
      logger.error(error, "Error on ota update at start")
      latestOnGiveUp.current()
    }

    const install = async () => {
      await updates.fetch()
      // By now the user may be in the middle of something.
      if (!hasEnded) await updates.restartOnNewest()
    }

    const timer = setTimeout(() => giveUp(new Error("The update took too long")), LIMIT)
    install().catch(giveUp)

    return () => {
      hasEnded = true
      clearTimeout(timer)
    }
  }, [latestOnGiveUp])

  if (!isSlow) return null
  return (
    <Box flex={1} alignItems="center" justifyContent="center" backgroundColor="backgroundDark">
      <Spinner color="iconLight" size="large" />
    </Box>
  )
}
