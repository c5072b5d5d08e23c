/** Widens a section's body that can be pressed, but not upwards, where the link in its heading is. */
export const BODY_HIT_SLOP = { bottom: 20, left: 20, right: 20 }
