/*
 * Puts the import of the intro behind lazyScreen.
 */
import { lazyScreen } from "../lazyScreen"

export const CareerOnboarding = lazyScreen(async () => (await import("./CareerOnboarding")).CareerOnboarding)
