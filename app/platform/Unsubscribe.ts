/**
 * Given back by functions that add a listener; calling it removes that listener.
 */
export type Unsubscribe = () => void
