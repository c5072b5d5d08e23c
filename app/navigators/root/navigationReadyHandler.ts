import { crashReporter } from "@/platform/crashReporter/crashReporter"
import { navigationRef } from "@/utils/navigation/navigationRef"
import { logInitialScreen } from "../state/logInitialScreen"

export const navigationReadyHandler = () => {
  crashReporter.registerNavigation(navigationRef)
  logInitialScreen()
}
