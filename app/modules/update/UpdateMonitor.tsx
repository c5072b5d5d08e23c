import { Suspense, lazy, useEffect } from "react"

import { retried } from "@/utils/retried"

import { useInstantUpdateAlert } from "./useInstantUpdateAlert"
import { useOTAUpdate } from "./useOTAUpdate"
import { useUpdateReload } from "./useUpdateReload"

// The monitor runs from the first view on, which shouldn't wait for the dialog's animations.
const CriticalUpdateDialog = lazy(() => retried(() => import("./CriticalUpdateDialog")))

type UpdateMonitorProps = { onHasCriticalUpdate: () => void }

/** Watches for updates, and asks the user to reload for a critical one. */
export const UpdateMonitor = ({ onHasCriticalUpdate }: UpdateMonitorProps) => {
  const { hasCriticalUpdate, hasInstantUpdate } = useOTAUpdate()
  const { reloadState, updateBundle, downloadAndReload, cancelUpdate } = useUpdateReload()
  const showsDialog = hasCriticalUpdate && reloadState !== "cancelled"

  useEffect(() => {
    if (hasCriticalUpdate) onHasCriticalUpdate()
  }, [hasCriticalUpdate, onHasCriticalUpdate])

  useInstantUpdateAlert(hasInstantUpdate, downloadAndReload)

  if (!showsDialog) return null
  return (
    <Suspense>
      <CriticalUpdateDialog
        isPending={reloadState === "pending"}
        hasFailed={reloadState === "error"}
        onUpdate={updateBundle}
        onCancel={cancelUpdate}
      />
    </Suspense>
  )
}
