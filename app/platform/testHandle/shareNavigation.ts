import type { TestHandle } from "./contract"

/** Phones have no test handle. */
export const shareNavigation = (_navigation: TestHandle["navigation"]) => {}
