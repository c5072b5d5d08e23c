import type { Unsubscribe } from "../Unsubscribe"

/** The browser's back button moves through the page's addresses, which the navigation container follows. */
export const onBackPress =
  (_listener: () => boolean): Unsubscribe =>
  () =>
    undefined
