import { useCallback, useEffect, useRef } from "react"

import { useStores } from "@/models/root-store/RootStoreIndex"
import { useInternetReachable } from "@/platform/network/useInternetReachable"
import { paymentSheet } from "@/platform/payment/paymentSheet"
import { pushService } from "@/platform/push/pushService"
import { logger } from "@/utils/logger/LoggerIndex"

import { useStoreReaction } from "./useStoreReaction"

/**
 * Once nobody is signed in, the payment sheet forgets the last student, and the server must not go on sending their
 * push messages here. That is tried again when the connection is back, and at a start without a user.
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
      const hasNobody = authStatus === "UNAUTHENTICATED"
      isDue.current = hasNobody
      void release()
      if (hasNobody) paymentSheet.forgetBuyer().catch((error: unknown) => logger.error(error))
    },
  )
  useEffect(() => {
    if (isReachable) void release()
  }, [isReachable, release])
}
