import { useNavigation } from "@react-navigation/native"
import { useRef } from "react"
import { useDialog } from "@/components/dialog/useDialog"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { openAppSettings } from "@/platform/appSettings/openAppSettings"
import { isRefusalFinal, pushService, requestNotificationPermission } from "@/platform/push/PushIndex"
import { logger } from "@/utils/logger/LoggerIndex"

/** Has the system ask for the permission, or leads to its settings where it no longer asks. Closes the screen. */
export const useEnableNotifications = () => {
  const { messagingService } = useStores()
  const navigation = useNavigation()
  const isPending = useRef(false)

  const explainSettings = useDialog({
    titleTx: "permission.push-notifications.title",
    messageTx: "permission.push-notifications.message",
    buttons: [
      {
        tx: "button.go-to-settings",
        onPress: () => void openAppSettings().catch((error: unknown) => logger.error(error)),
      },
    ],
  })

  const ask = async () => {
    const isRefused = (await pushService.readPermission()) === "denied"
    if (isRefused && (isRefusalFinal || messagingService.hasRequestedAndroidPermissionOnEnter))
      explainSettings()
    else await requestNotificationPermission()
  }

  return async () => {
    if (isPending.current) return
    isPending.current = true
    try {
      await ask()
    } catch (error) {
      logger.error(error)
    }
    // The student may have closed the screen meanwhile: going back would then close another.
    if (navigation.isFocused()) navigation.goBack()
  }
}
