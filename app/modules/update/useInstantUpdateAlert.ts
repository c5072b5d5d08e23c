import { useEffect, useRef } from "react"

import { systemAlert } from "@/platform/systemAlert/systemAlert"
import { useSyncedRef } from "@/utils/useSyncedRef"

/** Offers testers an ordinary update, once; everybody else gets it at the next start. */
export const useInstantUpdateAlert = (hasInstantUpdate: boolean, reload: () => void) => {
  const latestReload = useSyncedRef(reload)
  const hasAsked = useRef(false)

  useEffect(() => {
    if (!hasInstantUpdate || hasAsked.current || !(__TESTING__ || __STAGING__)) return

    hasAsked.current = true
    systemAlert("OTA update available", "Reload the app and enjoy", [
      { text: "Reload", isPreferred: true, onPress: () => latestReload.current() },
    ])
  }, [hasInstantUpdate, latestReload])
}
