/*
 * Puts off importing the career explorer until lazyScreen calls the loader.
 */
import { lazyScreen } from "../lazyScreen"

export const CareerExplorerScreen = lazyScreen(
  async () => (await import("./CareerExplorerScreen")).CareerExplorerScreen,
)
