/** Loads parts of the app's code ahead, one after another, while nothing else happens. Gives a function that stops it. */
export type LoadWhenIdle = (parts: readonly { preload: () => Promise<void> }[]) => () => void

/** Why a part of the app's code doesn't load. */
export type CodeFault =
  /** The server doesn't answer. */
  | "connection"
  /** The server has a newer release, which is being loaded in place of this one. */
  | "renewing"
  /** The server has a newer release, but loading it now would take something away from the student. */
  | "outdated"
  /** The newest release doesn't have it either. */
  | "missing"

export type CodeLoading = {
  /** Takes note of the release that the app starts on. */
  start(): void
  /** Finds out why a part didn't load, and has the app start again on the newest release where that helps. */
  mend(): Promise<CodeFault>
  /** Starts the app again at the student's wish. Where something would be lost, the browser asks first. */
  renew(): void
}
