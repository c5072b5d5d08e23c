import { useEffect, useRef } from "react"
import { useDialog } from "@/components/dialog/useDialog"
import { openPermissionSettings } from "@/hooks/permission/openPermissionSettings"
import { usePermission } from "@/hooks/permission/usePermission"
import type { CameraPermissions } from "@/platform/camera/contract"
import { useSyncedRef } from "@/utils/useSyncedRef"
import { useEvent } from "@/utils/useEvent"

type Source = { permissions: CameraPermissions; name: "camera" | "media-library" }

/** Picks from a source once its permission is there, which the user is led to. */
export const usePermittedPick = ({ permissions, name }: Source, pick: () => void) => {
  const { permission, request } = usePermission(permissions)
  const isPending = useRef(false)

  const goOn = useEvent(() => {
    if (!isPending.current) return
    isPending.current = false
    pick()
  })
  useEffect(() => {
    if (permission?.granted) goOn()
  }, [goOn, permission])

  const explain = useDialog({
    titleTx: `permission.${name}.title`,
    messageTx: `permission.${name}.message`,
    showCancelButton: !permission?.canAskAgain,
    buttons: [
      permission?.canAskAgain
        ? { tx: `permission.${name}.button-text`, onPress: request }
        : { tx: "button.go-to-settings", onPress: () => openPermissionSettings(name) },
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
