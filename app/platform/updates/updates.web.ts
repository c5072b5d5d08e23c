import { useSyncExternalStore } from "react"

import { launch } from "../links/launch"
import type { Updates, UpdatesState } from "./contract"
import { changeUpdates, play, readUpdates, subscribeToUpdates } from "./pageUpdates"

export { criticalIndexOf } from "./criticalIndexOf"

export const updates: Updates = {
  check: async () => {
    changeUpdates({ lastCheckForUpdateTimeSinceRestart: new Date() })
    return { isAvailable: readUpdates().isUpdateAvailable }
  },

  fetch: async () => {
    await play("download")
    changeUpdates({ isUpdatePending: readUpdates().isUpdateAvailable })
  },

  reload: async () => {
    await play("reload")
    await launch.prepareRestart()
    window.location.reload()
  },
}

export const useUpdates = (): UpdatesState => useSyncExternalStore(subscribeToUpdates, readUpdates)
