import { reloadAppAsync } from "expo"
import * as ExpoUpdates from "expo-updates"

import type { Updates, UpdatesState } from "./contract"

export { criticalIndexOf } from "./criticalIndexOf"

export const updates: Updates = {
  check: async () => {
    if (!ExpoUpdates.isEnabled || __DEV__) return { isAvailable: false }

    const { isAvailable, reason } = await ExpoUpdates.checkForUpdateAsync()
    const isOrdinary =
      reason === ExpoUpdates.UpdateCheckResultNotAvailableReason.NO_UPDATE_AVAILABLE_ON_SERVER
    return { isAvailable, ...(reason && !isOrdinary && { reason }) }
  },

  fetch: async () => {
    await ExpoUpdates.fetchUpdateAsync()
  },

  reload: () =>
    ExpoUpdates.isEnabled && !__DEV__ ? ExpoUpdates.reloadAsync() : reloadAppAsync("The app asked for it"),
}

export const useUpdates = (): UpdatesState => ExpoUpdates.useUpdates() as UpdatesState
