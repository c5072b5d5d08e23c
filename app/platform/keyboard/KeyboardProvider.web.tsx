import type { KeyboardProviderProps } from "./KeyboardProvider"

/** Browsers move the page clear of their keyboard by themselves. */
export const KeyboardProvider = ({ children }: KeyboardProviderProps) => children
