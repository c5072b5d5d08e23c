import { createOpenCount } from "@/utils/createOpenCount"

/** Those within a screen, which what floats over all screens would cover. */
export const { add: countSheet, useHasAny: useHasSheet } = createOpenCount()
