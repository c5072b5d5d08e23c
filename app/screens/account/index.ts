/*
 * Wraps the account screens in lazyScreen, each with a loader that imports its module dynamically
 * and picks the named export from it.
 */
import { lazyScreen } from "../lazyScreen"

export const AccountScreen = lazyScreen(async () => (await import("./profile/AccountScreen")).AccountScreen)
export const ProfileEditorScreen = lazyScreen(
  async () => (await import("./editor/ProfileEditorScreen")).ProfileEditorScreen,
)
export const SubjectAreasScreen = lazyScreen(
  async () => (await import("./editor/SubjectAreasScreen")).SubjectAreasScreen,
)
