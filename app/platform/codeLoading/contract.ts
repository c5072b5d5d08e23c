/** Loads parts of the app's code ahead, one after another, while nothing else happens. Gives a function that stops it. */
export type LoadWhenIdle = (parts: readonly { preload: () => Promise<void> }[]) => () => void
