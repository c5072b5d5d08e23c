/*
 * Makes the map lazy, so its code loads when first needed.
 */
import { lazyScreen } from "../lazyScreen"

export const MapScreen = lazyScreen(async () => (await import("./MapScreen")).MapScreen)
