import type { TxKeyPath } from "@/i18n/I18nIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import type { SettingsStackParamList } from "@/utils/navigation/routes"

type SettingsItem = { screen: keyof SettingsStackParamList; tx?: TxKeyPath; text?: string }

/** The settings' own screens. Call it within an observer. */
export const useSettingsItems = (): SettingsItem[] => {
  const { account } = useStores().accountService
  return [
    { screen: "generalSettings", tx: "settings.menu-item.general-settings" },
    { screen: "notificationSettings", tx: "settings.menu-item.notifications" },
    ...(account?.hasCareerEnabled ? [{ screen: "careerSettings", text: "Kivo Career" } as const] : []),
    { screen: "kivoPay", text: "Kivo Pay" },
    { screen: "aboutKivo", tx: "settings.menu-item.about-kivo" },
    { screen: "supportForm", tx: "settings.menu-item.get-in-touch" },
  ]
}
