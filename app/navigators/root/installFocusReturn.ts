/** Phones keep a screen reader's place by themselves. */
export const installFocusReturn = () => {}
