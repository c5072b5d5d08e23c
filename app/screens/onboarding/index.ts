/*
 * Defers loading the onboarding screens: each module is imported when its loader runs.
 */
import { lazyScreen } from "../lazyScreen"

export const RoleStudentOnboardingScreen = lazyScreen(
  async () => (await import("./role-student/RoleStudentOnboardingScreen")).RoleStudentOnboardingScreen,
)
export const Signup = lazyScreen(async () => (await import("./sign-up/Signup")).Signup)
