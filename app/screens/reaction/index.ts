/*
 * Loads the module of the reactions screen when lazyScreen asks for it.
 */
import { lazyScreen } from "../lazyScreen"

export const ReactionsScreen = lazyScreen(async () => (await import("./ReactionsScreen")).ReactionsScreen)
