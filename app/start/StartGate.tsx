/*
 * Gathers the outcomes of the start checks, lets `getGateView` choose one view from them and
 * renders it. A forced update, maintenance and the reloader each replace everything else. In the
 * other views the update monitor is mounted, and its report of a critical update leads to a new
 * choice, as does the student's wish not to wait.
 */
import { type PropsWithChildren, useEffect, useState } from "react"

import { Reloader } from "@/modules/update/Reloader"
import { UpdateMonitor } from "@/modules/update/UpdateMonitor"
import { splashScreen } from "@/platform/splashScreen/splashScreen"
import { MaintenanceScreen } from "@/screens/gate/MaintenanceScreen"
import { UpdateScreen } from "@/screens/gate/UpdateScreen"
import { useFeatureFlags } from "@/services/api/feature-flags/useFeatureFlags"
import { useVersionBlocker } from "@/services/api/version-blocker/useVersionBlocker"

import { NetworkInfo } from "./NetworkInfo"
import { SlowStart } from "./SlowStart"
import { getGateView } from "./getGateView"
import { useOtaUpdateStatus } from "./useOtaUpdateStatus"

type StartGateProps = PropsWithChildren<{ appIsReady: boolean }>

/** Decides whether the app's content shows, or what shows in its place. */
export const StartGate = ({ appIsReady, children }: StartGateProps) => {
  // Never goes back to false, but a blocking answer that comes later still wins.
  const [isImpatient, setIsImpatient] = useState(false)
  const { otaUpdateStatus, hasCriticalUpdateHandler, giveUpOnUpdate } = useOtaUpdateStatus()
  const featureFlagsStatus = useFeatureFlags()
  const versionStatus = useVersionBlocker()

  const view = getGateView({
    versionStatus,
    featureFlagsStatus,
    otaUpdateStatus,
    isInMaintenance: __FLAGS__.MAINTENANCE,
    isImpatient,
  })
  // Leaves out the reloader, for which the splash screen isn't hidden here.
  const isBlocked = view === "forced-update" || view === "maintenance"

  useEffect(() => {
    if (isBlocked) splashScreen.hide()
  }, [isBlocked])

  if (view === "forced-update") return <UpdateScreen />
  if (view === "maintenance") return <MaintenanceScreen />
  if (view === "reloader") return <Reloader onGiveUp={giveUpOnUpdate} />

  // The monitor keeps its place between "waiting" and "app", so it isn't mounted anew. `SlowStart`
  // stays as well until the app is ready, so its time limit covers both.
  return (
    <>
      {view === "app" && children}
      <UpdateMonitor onHasCriticalUpdate={hasCriticalUpdateHandler} />
      {view === "waiting" && <NetworkInfo />}
      {!appIsReady && <SlowStart isGoingOn={view === "app"} onGoOn={() => setIsImpatient(true)} />}
    </>
  )
}
