/** Nobody is asked before an app on a phone is closed. */
export const usePageHold = (_isHeld: boolean) => {}
