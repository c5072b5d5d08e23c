/*
 * Wraps expo-updates for phones. Both restarts let `launch` prepare first, and differ in what
 * reloads the app: expo's own reload, or that of expo-updates, which moves to the newest update
 * fetched. In development, or where updates are disabled, a check finds nothing and both restarts
 * are the same.
 */
import { reloadAppAsync } from "expo"
import Constants from "expo-constants"
import * as ExpoUpdates from "expo-updates"

import { launch } from "../links/launch"
import type { Updates, UpdatesState } from "./contract"
import { manifestWith } from "./criticalIndexOf"

export { criticalIndexOf } from "./criticalIndexOf"

const restart = async () => {
  await launch.prepareRestart()
  await reloadAppAsync("The app asked for it")
}

export const updates: Updates = {
  check: async () => {
    if (!ExpoUpdates.isEnabled || __DEV__) return { isAvailable: false }

    const { isAvailable, reason } = await ExpoUpdates.checkForUpdateAsync()
    const isOrdinary =
      reason === ExpoUpdates.UpdateCheckResultNotAvailableReason.NO_UPDATE_AVAILABLE_ON_SERVER
    // Spreading `false` or `undefined` adds nothing, so the result has a `reason` only when there
    // is something out of the ordinary to explain.
    return { isAvailable, ...(reason && !isOrdinary && { reason }) }
  },

  fetch: async () => {
    await ExpoUpdates.fetchUpdateAsync()
  },

  restart,

  restartOnNewest: async () => {
    if (!ExpoUpdates.isEnabled || __DEV__) return restart()

    await launch.prepareRestart()
    await ExpoUpdates.reloadAsync()
  },
}

/** The manifest within a build lists its files only: what else the build is like says its own configuration. */
const withOwnManifest = (running: UpdatesState["currentlyRunning"]) =>
  running.isEmbeddedLaunch
    ? { ...running, manifest: manifestWith(Constants.expoConfig?.extra?.criticalIndex) }
    : running

export const useUpdates = (): UpdatesState => {
  const state = ExpoUpdates.useUpdates() as UpdatesState
  return { ...state, currentlyRunning: withOwnManifest(state.currentlyRunning) }
}
