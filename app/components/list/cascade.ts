const STEP = 20
const LENGTH = 10

/** The first cells of a list rise one after another; those further down don't wait. */
export const getCascadeDelay = (index: number) => (index < LENGTH ? index * STEP : 0)
