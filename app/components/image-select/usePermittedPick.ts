import { useEffect, useEffectEvent, useRef } from "react"
import { useDialog } from "@/components/dialog/useDialog"
import { translate } from "@/i18n/I18nIndex"
import { openAppSettings } from "@/platform/appSettings/openAppSettings"
import type { CameraPermissions } from "@/platform/camera/contract"
import { systemAlert } from "@/platform/systemAlert/systemAlert"
import { useSyncedRef } from "@/utils/useSyncedRef"
import { usePermission } from "./usePermission"

type Source = { permissions: CameraPermissions; name: "camera" | "media-library" }

/** Picks from a source once its permission is there, which the user is led to. */
export const usePermittedPick = ({ permissions, name }: Source, pick: () => void) => {
  const { permission, request } = usePermission(permissions)
  const isPending = useRef(false)

  const goOn = useEffectEvent(() => {
    if (!isPending.current) return
    isPending.current = false
    pick()
  })
  useEffect(() => {
    if (permission?.granted) goOn()
  }, [permission])

  const openSettings = async () => {
    try {
      await openAppSettings()
    } catch {
      systemAlert(translate(`permission.${name}.title`), translate(`permission.${name}.message`))
    }
  }
  const explain = useDialog({
    titleTx: `permission.${name}.title`,
    messageTx: `permission.${name}.message`,
    showCancelButton: !permission?.canAskAgain,
    buttons: [
      permission?.canAskAgain
        ? { tx: `permission.${name}.button-text`, onPress: request }
        : { tx: "button.go-to-settings", onPress: openSettings },
    ],
    onDismiss: () => {
      isPending.current = false
    },
  })

  // The menu keeps its items as they were when it opened, while the answer may have come since.
  const latestPress = useSyncedRef(() => {
    if (!permission) return
    if (permission.granted) return pick()
    isPending.current = true
    explain()
  })
  return () => latestPress.current()
}
