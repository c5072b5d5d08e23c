/** The smallest window, in points, that counts as each kind of phone. */
export const breakpoints = {
  smallPhone: { width: 0, height: 0 },
  mediumPhone: { width: 0, height: 600 },
  longPhone: { width: 0, height: 685 },
}
