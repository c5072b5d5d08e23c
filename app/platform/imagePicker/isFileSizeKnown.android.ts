/** Some Android galleries don't tell it. */
export const isFileSizeKnown = false
