export type SplashScreen = {
  /** Holds the splash screen until `hide`. */
  keep(): void
  /** Later calls change nothing. */
  hide(): void
}
