import { getSnapshot, onPatch } from "mobx-state-tree"

import { crashReporter } from "@/platform/crashReporter/crashReporter"
import { load, save } from "@/platform/keyValueStore/keyValueStore"
import { createSaver } from "@/utils/createSaver"

import { isLoggerServiceSnapshot } from "./isLoggerServiceSnapshot"
import { loggerService } from "./loggerService"

const STORAGE_KEY = "logger-v1"

const restore = async () => {
  try {
    const stored = await load(STORAGE_KEY)
    if (isLoggerServiceSnapshot(stored)) loggerService.setSelf(stored)
  } catch (error) {
    crashReporter.reportError(error, "Failed to restore the event records")
  }
}

const saveService = createSaver(() => save(STORAGE_KEY, getSnapshot(loggerService)))

/** Once a run: later on, the stored records are copies of those in memory. */
let restoring: Promise<void> | undefined
let stopSaving: (() => void) | undefined

/** Brings back the records that an earlier run could not send, then keeps a stored copy of the service. */
export const setupLoggerService = async () => {
  await (restoring ??= restore())

  stopSaving?.()
  const unsubscribe = onPatch(loggerService, () => void saveService())
  stopSaving = unsubscribe
  return { unsubscribe }
}
