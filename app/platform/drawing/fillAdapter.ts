/** Turns an animated `fill` into what drawings take; phones take it as it is. */
export const fillAdapter = undefined
