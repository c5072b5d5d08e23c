/*
 * Wraps each screen of the career filter in lazyScreen with its own dynamic import. A static
 * import of a screen here would load its module together with this index.
 */
import { lazyScreen } from "../lazyScreen"

export const AreaSelectScreen = lazyScreen(
  async () => (await import("./area-select/AreaSelectScreen")).AreaSelectScreen,
)
export const CareerFilterScreen = lazyScreen(
  async () => (await import("./CareerFilterScreen")).CareerFilterScreen,
)
export const IndustrySelectScreen = lazyScreen(
  async () => (await import("./IndustrySelectScreen")).IndustrySelectScreen,
)
export const PerkSelectScreen = lazyScreen(async () => (await import("./PerkSelectScreen")).PerkSelectScreen)
