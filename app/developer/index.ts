/*
 * Defers each developer screen behind a dynamic import, so importing this index does not itself
 * load them.
 */
import { lazyScreen } from "@/screens/lazyScreen"

export const BlankSlate = lazyScreen(async () => (await import("./BlankSlate")).BlankSlate)
export const DevScreen = lazyScreen(async () => (await import("./dev-screen/DevScreen")).DevScreen)
export const ScaffoldScreen = lazyScreen(
  async () => (await import("./scaffold/ScaffoldScreen")).ScaffoldScreen,
)
