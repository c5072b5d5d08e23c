/*
 * Makes the job screens lazy. Each import stands inside its function, so the code loads on first
 * opening or preloading.
 */
import { lazyScreen } from "../lazyScreen"

export const JobDetailScreen = lazyScreen(
  async () => (await import("./detail/JobDetailScreen")).JobDetailScreen,
)
export const JobsScreen = lazyScreen(async () => (await import("./JobsScreen")).JobsScreen)
export const PerksScreen = lazyScreen(async () => (await import("./PerksScreen")).PerksScreen)
