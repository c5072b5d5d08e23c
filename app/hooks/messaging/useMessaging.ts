/*
 * Keeps the unglanced count fresh and, once the permission is there, listens for messages and
 * registers the device's token. One effect does the set-up. It runs again when
 * `shouldSetupMessaging` changes or when the app returns without a registered token, and its
 * cleanup ends what the run before had subscribed to.
 */
import { useEffect, useRef, useState } from "react"
import { type RootStore, useStores } from "@/models/root-store/RootStoreIndex"
import {
  checkAndroidPermission,
  isAuthorized,
  pushService,
  requestNotificationPermission,
} from "@/platform/push/PushIndex"
import type { Unsubscribe } from "@/platform/Unsubscribe"
import { logger } from "@/utils/logger/LoggerIndex"
import { useAppFocus } from "@/utils/navigation/useAppFocus"
import { useEvent } from "@/utils/useEvent"
import { useForegroundMessages } from "./useForegroundMessages"
import { usePushOnboarding } from "./usePushOnboarding"

/** Asks for the permission only once it has been explained. */
const hasPermission = async (messagingService: RootStore["messagingService"]) => {
  if (!messagingService.shouldSetupMessaging) return isAuthorized(await pushService.readPermission())

  const ask = messagingService.shouldRequestPermissionOnEnter
    ? requestNotificationPermission
    : checkAndroidPermission
  return (await ask()) === "granted"
}

/** Connects the device with the student's account, and tells of push messages that come while the app is open. */
export const useMessaging = () => {
  const { accountService, messagingService, notificationStore } = useStores()
  const { shouldSetupMessaging } = messagingService
  usePushOnboarding()

  // Nobody tells an app in the background of what comes in.
  const countNotifications = useEvent(() => void notificationStore.getUnglancedNotificationCount())
  useEffect(countNotifications, [countNotifications, notificationStore])
  useAppFocus(countNotifications)

  const registeredToken = useRef<string>(undefined)
  const register = useEvent((token: string) => {
    if (token === registeredToken.current) return
    // Noted before the request goes out, so the same token from `getFCMToken` and from a refresh
    // is sent once.
    registeredToken.current = token
    void accountService.updateFCMToken(token)
  })

  // The student may have given the permission in the system's settings.
  const [returns, setReturns] = useState(0)
  useAppFocus(
    useEvent(() => {
      // The number itself means nothing: a new value makes the effect below run again. Once a
      // token is registered, returns leave the subscriptions alone.
      if (!registeredToken.current) setReturns((count) => count + 1)
    }),
  )

  const tell = useForegroundMessages()
  const setupMessaging = useEvent(async (subscriptions: Unsubscribe[], isCancelled: () => boolean) => {
    const isGranted = await hasPermission(messagingService)
    // The cleanup may have run while the question was open. It has then emptied a list without
    // entries, and anything pushed now would never be unsubscribed.
    if (isCancelled()) return
    if (shouldSetupMessaging) messagingService.handlePermissionRequestOnEnter()
    if (!isGranted) return

    subscriptions.push(pushService.onMessage(tell), pushService.onTokenRefresh(register))
    // A later run needs its listeners again, but not the token.
    if (registeredToken.current) return
    try {
      const token = await pushService.getFCMToken()
      if (!isCancelled()) register(token)
    } catch (error) {
      logger.error(error, "Error on get fcm token")
    }
  })
  useEffect(() => {
    // The effect owns this list and `setupMessaging` fills it later, so the cleanup reaches
    // whatever had been added by then.
    const subscriptions: Unsubscribe[] = []
    let isCancelled = false
    setupMessaging(subscriptions, () => isCancelled).catch((error: unknown) => logger.error(error))
    return () => {
      isCancelled = true
      subscriptions.forEach((unsubscribe) => unsubscribe())
    }
  }, [setupMessaging, shouldSetupMessaging, returns])
}
