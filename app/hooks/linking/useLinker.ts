import { useCallback } from "react"
import { openUrl } from "@/platform/urlOpener/openUrl"
import { logger } from "@/utils/logger/LoggerIndex"
import { maskLink } from "@/utils/secrets"
import { useSyncedRef } from "@/utils/useSyncedRef"

/** Gives an action that opens an address outside the app. It works outside the navigator as well. */
export const useLinker = (url: string | undefined, onOpened?: () => void) => {
  const latestOnOpened = useSyncedRef(onOpened)

  return useCallback(async () => {
    if (!url) return logger.log("Tried opening a non-existing url")

    logger.log(`Opening link url: ${maskLink(url)}`)
    try {
      await openUrl(url)
      latestOnOpened.current?.()
    } catch (error) {
      logger.error(error, "Failed to open url")
    }
  }, [url, latestOnOpened])
}
