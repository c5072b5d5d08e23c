/*
 * Binds one address to the action of `useOpenLink`. `onOpened` is read from a ref at the moment
 * the link has opened, so passing a new callback on each render doesn't change the returned
 * action.
 */
import { useCallback } from "react"
import { logger } from "@/utils/logger/LoggerIndex"
import { useSyncedRef } from "@/utils/useSyncedRef"
import { useOpenLink } from "./useOpenLink"

/** Gives an action that opens the given address. */
export const useLinker = (url: string | undefined, onOpened?: () => void) => {
  const latestOnOpened = useSyncedRef(onOpened)
  const openLink = useOpenLink()

  return useCallback(async () => {
    if (!url) return logger.log("Tried opening a non-existing url")
    await openLink(url, () => latestOnOpened.current?.())
  }, [url, openLink, latestOnOpened])
}
