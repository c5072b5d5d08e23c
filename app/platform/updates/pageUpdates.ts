import Constants from "expo-constants"

import type { Unsubscribe } from "../Unsubscribe"
import type { UpdatesState } from "./contract"
import { manifestWith } from "./criticalIndexOf"

/** How a step of an announced update ends. */
export type Outcome = "succeeds" | "fails" | "hangs"
export type AnnouncedUpdate = { criticalIndex?: number; download?: Outcome; reload?: Outcome }

/** A page gets its new code by being loaded again, so only tests announce updates. */
let announced: AnnouncedUpdate | undefined
let state: UpdatesState = {
  isStartupProcedureRunning: false,
  isUpdateAvailable: false,
  isUpdatePending: false,
  currentlyRunning: {
    isEmbeddedLaunch: true,
    isEmergencyLaunch: false,
    manifest: manifestWith(Constants.expoConfig?.extra?.criticalIndex),
  },
}
const listeners = new Set<() => void>()

export const readUpdates = () => state

export const changeUpdates = (change: Partial<UpdatesState>) => {
  state = { ...state, ...change }
  listeners.forEach((listener) => listener())
}

export const subscribeToUpdates = (listener: () => void): Unsubscribe => {
  listeners.add(listener)
  return () => listeners.delete(listener)
}

export const announceUpdate = (update: AnnouncedUpdate) => {
  announced = update
  changeUpdates({
    isUpdateAvailable: true,
    isUpdatePending: false,
    availableUpdate: { manifest: manifestWith(update.criticalIndex) },
  })
}

/** Ends as the announced update says that this step ends. */
export const play = (step: "download" | "reload"): Promise<void> => {
  const outcome = announced?.[step] ?? "succeeds"
  if (outcome === "hangs") return new Promise(() => {})
  return outcome === "fails" ? Promise.reject(new Error(`The ${step} failed`)) : Promise.resolve()
}
