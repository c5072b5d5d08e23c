import { type PropsWithChildren, useEffect } from "react"

import { Reloader } from "@/modules/update/Reloader"
import { UpdateMonitor } from "@/modules/update/UpdateMonitor"
import { splashScreen } from "@/platform/splashScreen/splashScreen"
import { MaintenanceScreen } from "@/screens/gate/MaintenanceScreen"
import { UpdateScreen } from "@/screens/gate/UpdateScreen"
import { useFeatureFlags } from "@/services/api/feature-flags/useFeatureFlags"
import { useVersionBlocker } from "@/services/api/version-blocker/useVersionBlocker"

import { NetworkInfo } from "./NetworkInfo"
import { getGateView } from "./getGateView"
import { useOtaUpdateStatus } from "./useOtaUpdateStatus"

/** Decides whether the app's content shows, or what shows in its place. */
export const StartGate = ({ children }: PropsWithChildren) => {
  const { otaUpdateStatus, hasCriticalUpdateHandler, giveUpOnUpdate } = useOtaUpdateStatus()
  const featureFlagsStatus = useFeatureFlags()
  const versionStatus = useVersionBlocker()

  const view = getGateView({
    versionStatus,
    featureFlagsStatus,
    otaUpdateStatus,
    isInMaintenance: __FLAGS__.MAINTENANCE,
  })
  const isBlocked = view === "forced-update" || view === "maintenance"

  useEffect(() => {
    if (isBlocked) splashScreen.hide()
  }, [isBlocked])

  if (view === "forced-update") return <UpdateScreen />
  if (view === "maintenance") return <MaintenanceScreen />
  if (view === "reloader") return <Reloader onGiveUp={giveUpOnUpdate} />

  return (
    <>
      {view === "app" && children}
      <UpdateMonitor onHasCriticalUpdate={hasCriticalUpdateHandler} />
      {view === "waiting" && <NetworkInfo />}
    </>
  )
}
