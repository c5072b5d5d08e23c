/** From one start of the app to its end. In browsers each tab has a run of its own, and they share their storage. */
export type AppRun = {
  id: string
  /** Resolves once another run is over. */
  whenOver(id: string): Promise<void>
}
