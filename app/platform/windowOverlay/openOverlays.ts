/*
 * Keeps one shared count: Android's `WindowOverlay` adds to it, `BeneathOverlays` reads it.
 */
import { createOpenCount } from "@/utils/createOpenCount"

export const { add: countOverlay, useHasAny: useHasOverlay } = createOpenCount()
