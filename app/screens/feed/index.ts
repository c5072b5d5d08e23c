/*
 * Loads the home feed's module through a function, not along with this index.
 */
import { lazyScreen } from "../lazyScreen"

export const HomeFeedScreen = lazyScreen(async () => (await import("./HomeFeedScreen")).HomeFeedScreen)
