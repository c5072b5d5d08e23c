/** Phones mark the focused element by themselves. */
export const installFocusRing = () => {}
