import type { UpdateManifest } from "./criticalIndexOf"

/** The over-the-air update service. */
export type Updates = {
  /** `reason` says why there is none, unless the server simply has none. */
  check(): Promise<{ isAvailable: boolean; reason?: string }>
  fetch(): Promise<void>
  /** Starts the app again at once, on the code that it runs already. */
  restart(): Promise<void>
  /**
   * Starts the app again on the newest update that was fetched, once the service has ended what it is doing: after a
   * launch it may be downloading for a minute.
   */
  restartOnNewest(): Promise<void>
}

export type UpdatesState = {
  /** The check that the start began by itself, and the download of what it found, haven't ended. */
  isStartupProcedureRunning: boolean
  /** The server has an update. */
  isUpdateAvailable: boolean
  /** An update is on the device and runs after a reload. */
  isUpdatePending: boolean
  lastCheckForUpdateTimeSinceRestart?: Date
  currentlyRunning: {
    updateId?: string
    createdAt?: Date
    runtimeVersion?: string
    channel?: string
    isEmbeddedLaunch: boolean
    isEmergencyLaunch: boolean
    manifest?: UpdateManifest
  }
  availableUpdate?: { manifest?: UpdateManifest }
}
