export type BrightnessPermission = "granted" | "denied" | "undetermined"

/** The screen's brightness, from 0 to 1. */
export type ScreenBrightness = {
  /** False where the device lets nobody change it; the rest then fails. */
  readonly isAvailable: boolean
  /** Whether the level stays when the student leaves the app. */
  readonly outlastsApp: boolean
  readPermission(): Promise<BrightnessPermission>
  requestPermission(): Promise<BrightnessPermission>
  get(): Promise<number>
  set(level: number): Promise<void>
  /** Ends what `set` did. Phones that adjust the level by themselves go on with that; others get the earlier one. */
  restore(earlierLevel: number): Promise<void>
}
