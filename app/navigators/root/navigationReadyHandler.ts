/*
 * Passes the navigation ref to the crash reporter and the test handle, then has the initial screen
 * logged.
 */
import { crashReporter } from "@/platform/crashReporter/crashReporter"
import { shareNavigation } from "@/platform/testHandle/shareNavigation"
import { navigationRef } from "@/utils/navigation/navigationRef"
import { logInitialScreen } from "../state/logInitialScreen"

export const navigationReadyHandler = () => {
  crashReporter.registerNavigation(navigationRef)
  shareNavigation(navigationRef)
  logInitialScreen()
}
