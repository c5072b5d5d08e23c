/*
 * Checks which start condition wins when several could apply.
 */
import { getFirstRoute } from "./getFirstRoute"

const signedOut = {
  showMainStack: false,
  isVerificationPending: false,
  showRoleStudentOnboardingScreen: false,
}

// The "signup" row sets both signed-out flags, so it fails if their order is swapped. Rows without
// `isScaffoldActive` fall back to the build setting.
test.each([
  ["landingPage", {}],
  ["roleStudentOnboardingScreen", { showRoleStudentOnboardingScreen: true }],
  ["signup", { isVerificationPending: true, showRoleStudentOnboardingScreen: true }],
  ["bottomTabs", { showMainStack: true }],
  ["scaffold", { isScaffoldActive: true, showMainStack: true }],
])("starts on %s with %o", (route, conditions) => {
  expect(getFirstRoute({ ...signedOut, ...conditions })).toBe(route)
})
