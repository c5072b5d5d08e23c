/*
 * Wraps the three web screens so that each module comes in through its own dynamic import.
 */
import { lazyScreen } from "../lazyScreen"

export const StudDashScreen = lazyScreen(async () => (await import("./StudDashScreen")).StudDashScreen)
export const TermsAndConditions = lazyScreen(
  async () => (await import("./TermsAndConditions")).TermsAndConditions,
)
export const WebScreen = lazyScreen(async () => (await import("./WebScreen")).WebScreen)
