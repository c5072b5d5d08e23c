import { translate } from "@/i18n/I18nIndex"
import { openAppSettings } from "@/platform/appSettings/openAppSettings"
import { systemAlert } from "@/platform/systemAlert/systemAlert"

/** Leads to the app's page in the system settings, or tells what to do there where no app can open them. */
export const openPermissionSettings = async (name: "camera" | "location" | "media-library") => {
  try {
    await openAppSettings()
  } catch {
    systemAlert(translate(`permission.${name}.title`), translate(`permission.${name}.message`))
  }
}
