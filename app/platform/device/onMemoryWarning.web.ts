import type { Unsubscribe } from "../Unsubscribe"

/** Browsers don't warn: they discard the page. */
export const onMemoryWarning =
  (_listener: (state: string) => void): Unsubscribe =>
  () => {}
