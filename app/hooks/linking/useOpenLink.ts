import { useCallback, useContext } from "react"
import { openUrl } from "@/platform/urlOpener/openUrl"
import { logger } from "@/utils/logger/LoggerIndex"
import { isDynamicLink } from "@/utils/navigation/links/isDynamicLink"
import { OwnLinkContext } from "@/utils/navigation/links/OwnLinkContext"
import { maskLink } from "@/utils/secrets"
import { useSyncedRef } from "@/utils/useSyncedRef"

/** Gives an action that opens any address: the app's own links inside the app, all others outside. */
export const useOpenLink = () => {
  // There is none outside the navigator.
  const openOwnLink = useSyncedRef(useContext(OwnLinkContext))

  return useCallback(
    async (url: string, onOpened?: () => void) => {
      logger.log(`Opening link url: ${maskLink(url)}`)
      try {
        const isOpen = isDynamicLink(url) && (await openOwnLink.current?.(url))
        if (!isOpen) await openUrl(url)
        onOpened?.()
      } catch (error) {
        logger.error(error, "Failed to open url")
      }
    },
    [openOwnLink],
  )
}
