/*
 * Wraps the node screen and both frames of the campus browser, the screen and the tab, for import
 * on demand.
 */
import { lazyScreen } from "../lazyScreen"

export const CampusExplorerScreen = lazyScreen(
  async () => (await import("./campus-explorer/CampusExplorerScreen")).CampusExplorerScreen,
)
export const CampusExplorerTab = lazyScreen(
  async () => (await import("./campus-explorer/CampusExplorerTab")).CampusExplorerTab,
)
export const ZyrNodeScreen = lazyScreen(async () => (await import("./ZyrNodeScreen")).ZyrNodeScreen)
