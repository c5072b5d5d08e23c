/*
 * Wraps the settings screens in lazyScreen, each with a loader for its own module. A loader runs
 * only when called and picks the screen by its export name, which has to match.
 */
import { lazyScreen } from "../lazyScreen"

export const AboutKivo = lazyScreen(async () => (await import("./AboutKivo")).AboutKivo)
export const CareerSettingsScreen = lazyScreen(
  async () => (await import("./CareerSettingsScreen")).CareerSettingsScreen,
)
export const GeneralSettings = lazyScreen(async () => (await import("./GeneralSettings")).GeneralSettings)
export const KivoPay = lazyScreen(async () => (await import("./kivo-pay/KivoPay")).KivoPay)
export const SettingsMenu = lazyScreen(async () => (await import("./menu/SettingsMenu")).SettingsMenu)
export const SupportScreen = lazyScreen(async () => (await import("./support/SupportScreen")).SupportScreen)
