import type { LoadWhenIdle } from "./contract"

/** On phones the whole app is there from the start. */
export const loadWhenIdle: LoadWhenIdle = () => () => {}
