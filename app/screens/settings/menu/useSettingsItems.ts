/*
 * Gives the settings menu its rows, pairing each screen's route name with either a translation key
 * or a fixed text.
 */
import type { TxKeyPath } from "@/i18n/I18nIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import type { SettingsStackParamList } from "@/utils/navigation/routes"

type SettingsScreen = Exclude<keyof SettingsStackParamList, "settingsMenu">

/**
 * The Record type makes a settings screen without a label a type error, and the order of the keys
 * here is the order of the menu.
 */
const labels: Record<SettingsScreen, { tx: TxKeyPath } | { text: string }> = {
  generalSettings: { tx: "settings.menu-item.general-settings" },
  notificationSettings: { tx: "settings.menu-item.notifications" },
  careerSettings: { text: "Kivo Career" },
  kivoPay: { text: "Kivo Pay" },
  aboutKivo: { tx: "settings.menu-item.about-kivo" },
  supportForm: { tx: "settings.menu-item.get-in-touch" },
}
const screens = Object.keys(labels) as SettingsScreen[]

/** The settings' own screens. Call it within an observer. */
export const useSettingsItems = () => {
  // Without an account, the career screen is left out too.
  const { account } = useStores().accountService
  return screens
    .filter((screen) => screen !== "careerSettings" || account?.hasCareerEnabled)
    .map((screen) => ({ screen, ...labels[screen] }))
}
