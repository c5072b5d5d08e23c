/**
 * Holds on every platform but Android, which has its own file.
 */
export const isFileSizeKnown = true
