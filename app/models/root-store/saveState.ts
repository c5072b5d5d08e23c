import { reaction } from "mobx"
import { getSnapshot, isStateTreeNode } from "mobx-state-tree"
import { AppState } from "react-native"

import { updates } from "@/platform/updates/updates"

import { createSaver } from "./createSaver"
import { restoreList } from "./restoreState"
import type { RootStore } from "./RootStore"

export const ROOT_STATE_STORAGE_KEY = "root-v1"

/** Only what the next run reads, so that saving costs the same however much the stores hold. */
const savedState = (rootStore: RootStore) =>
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

/** Keeps the state on the device, for the whole run, and restarts the app when its language changes. */
export const saveState = (rootStore: RootStore) => {
  const saver = createSaver(ROOT_STATE_STORAGE_KEY)

  reaction(() => savedState(rootStore), saver.write)

  AppState.addEventListener("change", (state) => {
    if (state !== "active") saver.flush().catch(() => undefined)
  })

  const restart = async () => {
    try {
      await saver.flush()
      await updates.reload()
    } catch (error) {
      console.error(error)
      // The run goes on, so it needs the fixtures that it would have fetched after the restart.
      if (rootStore.authService.isSignedIn) void rootStore.getCategories()
    }
  }
  reaction(() => rootStore.settingsStore.language, restart)
}
