/*
 * Joins the update service's state with the stored time of the last check. A timer and the app's
 * return to focus ask for checks; what they find comes back through useUpdates, where a critical
 * update starts a download. A critical update is reported only once it is pending, an ordinary one
 * as soon as it is available.
 */
import { useEffect } from "react"

import { useUpdates } from "@/platform/updates/updates"
import { Time } from "@/utils/Time"
import { useAppFocus } from "@/utils/navigation/useAppFocus"
import { useInterval } from "@/utils/useInterval"

import { isCriticalUpdate } from "./isCriticalUpdate"
import { checkForUpdate, downloadUpdate } from "./updateActions"
import { usePersistentDate } from "./usePersistentDate"
import { useRunningUpdateContext } from "./useRunningUpdateContext"

const getCheckInterval = () => (__PRODUCTION__ ? 5 * Time.MINUTE : 10 * Time.SECOND)

/** Looks for over-the-air updates while the app is in use, and downloads the critical ones. */
export const useOTAUpdate = () => {
  const state = useUpdates()
  const { isUpdateAvailable, isUpdatePending, availableUpdate, currentlyRunning } = state
  const lastCheck = usePersistentDate(state.lastCheckForUpdateTimeSinceRestart)
  const isCritical = isCriticalUpdate(availableUpdate?.manifest, currentlyRunning.manifest)

  const needsUpdateCheck = () => !lastCheck || Date.now() - lastCheck.getTime() > getCheckInterval()

  const appState = useAppFocus(checkForUpdate)
  // Ticking at a quarter of the interval bounds the delay: in production a check comes due after 5
  // minutes and is noticed within another 75 seconds.
  useInterval(getCheckInterval() / 4, () => {
    if (appState === "active" && needsUpdateCheck()) void checkForUpdate()
  })

  useEffect(() => {
    if (isCritical && !isUpdatePending) void downloadUpdate()
  }, [isCritical, isUpdatePending])

  useRunningUpdateContext(currentlyRunning)

  return {
    hasCriticalUpdate: isUpdatePending && isCritical,
    hasInstantUpdate: isUpdateAvailable && !isCritical,
  }
}
