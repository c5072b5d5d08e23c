import { useCallback, useEffect, useRef } from "react"

import { useStores } from "@/models/root-store/RootStoreIndex"
import { useInternetReachable } from "@/platform/network/useInternetReachable"
import { pushService } from "@/platform/push/pushService"
import { logger } from "@/utils/logger/LoggerIndex"

import { useStoreReaction } from "./useStoreReaction"

/**
 * Once nobody is signed in, the server must not go on sending the last student's push messages here. It is tried
 * again when the connection is back, and at a start without a user.
 */
export const useDeviceRelease = () => {
  const { authService } = useStores()
  const isReachable = useInternetReachable()
  const isDue = useRef(false)

  const release = useCallback(async () => {
    if (!isDue.current) return
    isDue.current = false
    try {
      await pushService.deleteToken()
    } catch (error) {
      logger.log(`The push token couldn't be deleted: ${String(error)}`)
      isDue.current = authService.authStatus === "UNAUTHENTICATED"
    }
  }, [authService])

  useStoreReaction(
    () => authService.authStatus,
    (authStatus) => {
      isDue.current = authStatus === "UNAUTHENTICATED"
      void release()
    },
  )
  useEffect(() => {
    if (isReachable) void release()
  }, [isReachable, release])
}
