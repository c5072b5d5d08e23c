import { reaction } from "mobx"
import { getSnapshot, isStateTreeNode } from "mobx-state-tree"
import { AppState } from "react-native"

import { save } from "@/platform/keyValueStore/keyValueStore"
import { updates } from "@/platform/updates/updates"
import { createSaver } from "@/utils/createSaver"
import { logger } from "@/utils/logger/LoggerIndex"

import { openChanges } from "../helpers/openChanges"
import { ROOT_STATE_STORAGE_KEY } from "./ROOT_STATE_STORAGE_KEY"
import { restoreList } from "./restoreState"
import type { RootStore } from "./RootStore"
import { withOtherTabs } from "./withOtherTabs"

export type SavedState = Record<string, Record<string, unknown>>

/** Only what the next run reads, so that saving costs the same however much the stores hold. */
export const savedState = (rootStore: RootStore): SavedState =>
  Object.fromEntries(
    Object.entries(restoreList).map(([slice, fields]) => {
      const store = rootStore[slice as keyof typeof restoreList] as unknown as Record<string, unknown>
      const entries = Object.keys(fields).map((field) => {
        const value = store[field]
        return [field, isStateTreeNode(value) ? getSnapshot(value) : value]
      })
      return [slice, Object.fromEntries(entries)]
    }),
  )

/**
 * Keeps the state on the device, for the whole run, and restarts the app when its language changes. Nothing is written
 * over orders that are still to be read.
 */
export const saveState = (rootStore: RootStore, lateOrders?: Promise<void>) => {
  let failure: unknown
  const persist = createSaver(async () => {
    try {
      await lateOrders
      const state = await withOtherTabs(ROOT_STATE_STORAGE_KEY, savedState(rootStore))
      await save(ROOT_STATE_STORAGE_KEY, state)
      failure = undefined
    } catch (error) {
      failure = error
      logger.error(error, "Could not save the state")
    }
  })

  const restart = async () => {
    try {
      await openChanges.whenEmpty()
      await persist()
      // Without the new language on the device, the restart would bring back the old one, again and again.
      if (failure) throw failure
      await updates.restart()
    } catch (error) {
      console.error(error)
      // The run goes on, so it needs the fixtures that it would have fetched after the restart.
      if (rootStore.authService.isSignedIn) void rootStore.getCategories()
    }
  }

  reaction(() => savedState(rootStore), persist)
  reaction(() => rootStore.settingsStore.language, restart)
  AppState.addEventListener("change", (state) => {
    if (state !== "active" && failure) void persist()
  })
}
