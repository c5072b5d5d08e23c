/*
 * Plays the update service in a page from the state in `pageUpdates`, so that a download and a
 * reload end as the last announced update says.
 */
import { useSyncExternalStore } from "react"

import { launch } from "../links/launch"
import type { Updates, UpdatesState } from "./contract"
import { changeUpdates, play, readUpdates, subscribeToUpdates } from "./pageUpdates"

export { criticalIndexOf } from "./criticalIndexOf"

const restart = async () => {
  await launch.prepareRestart()
  window.location.reload()
}

export const updates: Updates = {
  check: async () => {
    changeUpdates({ lastCheckForUpdateTimeSinceRestart: new Date() })
    return { isAvailable: readUpdates().isUpdateAvailable }
  },

  fetch: async () => {
    await play("download")
    // Stays false when no update was announced: a download alone makes none pending.
    changeUpdates({ isUpdatePending: readUpdates().isUpdateAvailable })
  },

  restart,

  restartOnNewest: async () => {
    // When this rejects, the page isn't loaded again.
    await play("reload")
    await restart()
  },
}

export const useUpdates = (): UpdatesState => useSyncExternalStore(subscribeToUpdates, readUpdates)
