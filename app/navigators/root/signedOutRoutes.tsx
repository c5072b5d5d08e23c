/*
 * Holds the screens that the root stack has while `showMainStack` is false. `getFirstRoute` can
 * start on three of them: `landingPage`, `signup` and `roleStudentOnboardingScreen`.
 */
import {
  LandingPage,
  ResetPassword,
  ResetPasswordPending,
  RoleStudentOnboardingScreen,
  Signup,
  VerifyAccountScreen,
} from "@/screens/ScreensIndex"
import { Stack } from "./Stack"

/**
 * Stops only the swipe: the Android back button and calls that go back aren't affected.
 */
const noSwipeBack = { gestureEnabled: false }

export const signedOutRoutes = (
  <Stack.Group>
    <Stack.Screen name="landingPage" component={LandingPage} />
    <Stack.Screen name="resetPassword" component={ResetPassword} />
    <Stack.Screen name="resetPasswordPending" component={ResetPasswordPending} />
    <Stack.Screen name="roleStudentOnboardingScreen" component={RoleStudentOnboardingScreen} />
    <Stack.Screen name="signup" component={Signup} options={noSwipeBack} />
    <Stack.Screen name="verifyAccount" component={VerifyAccountScreen} options={noSwipeBack} />
  </Stack.Group>
)
