/** How far the fact that hides an easter egg is tilted, in radians. */
export const INITIAL_FUN_FACT_ANGLE = 0.008 * Math.PI
