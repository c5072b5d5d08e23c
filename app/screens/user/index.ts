/*
 * Defers the import of the profile screen's module to `lazyScreen`.
 */
import { lazyScreen } from "../lazyScreen"

export const UserDetailScreen = lazyScreen(async () => (await import("./UserDetailScreen")).UserDetailScreen)
