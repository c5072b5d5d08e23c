import { ACTIVATE_SCAFFOLD } from "@/config/buildSettings"
import type { RootStackParamList } from "@/utils/navigation/routes"

type StartConditions = {
  isScaffoldActive?: boolean
  showMainStack: boolean
  isVerificationPending: boolean
  showRoleStudentOnboardingScreen: boolean
}

/** The route on which the root stack starts, and starts again when a change of group leaves it empty. */
export const getFirstRoute = ({
  isScaffoldActive = ACTIVATE_SCAFFOLD,
  showMainStack,
  isVerificationPending,
  showRoleStudentOnboardingScreen,
}: StartConditions): keyof RootStackParamList => {
  if (isScaffoldActive) return "scaffold"
  if (showMainStack) return "bottomTabs"
  if (isVerificationPending) return "signup"
  if (showRoleStudentOnboardingScreen) return "roleStudentOnboardingScreen"
  return "landingPage"
}
