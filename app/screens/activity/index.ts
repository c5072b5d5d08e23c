/*
 * Wraps each screen in lazyScreen with a dynamic import, so that nothing here loads a screen's
 * module up front.
 */
import { lazyScreen } from "../lazyScreen"

export const ActivityDetailScreen = lazyScreen(
  async () => (await import("./detail/ActivityDetailScreen")).ActivityDetailScreen,
)
export const FaqScreen = lazyScreen(async () => (await import("./FaqScreen")).FaqScreen)
export const CalendarScreen = lazyScreen(
  async () => (await import("./calendar/CalendarScreen")).CalendarScreen,
)
