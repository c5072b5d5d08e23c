/*
 * Does nothing here; the web variant listens to wheel and keys.
 */
import type { UseZoomInput } from "./contract"

export const useZoomInput: UseZoomInput = () => {}
