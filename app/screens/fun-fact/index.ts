/*
 * Loads the modal's module through a function, not along with this index.
 */
import { lazyScreen } from "../lazyScreen"

export const FunFactModal = lazyScreen(async () => (await import("./FunFactModal")).FunFactModal)
