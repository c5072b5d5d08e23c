/*
 * Gives lazyScreen a function for each of these screens that imports the screen's module when
 * called and picks the export of the same name from it. Whoever renames a screen in its module has
 * to rename it in that function too.
 */
import { lazyScreen } from "../lazyScreen"

export const MembershipApplicationDetailScreen = lazyScreen(
  async () =>
    (await import("./application/MembershipApplicationDetailScreen")).MembershipApplicationDetailScreen,
)
export const MembershipApplicationFormScreen = lazyScreen(
  async () => (await import("./form/MembershipApplicationFormScreen")).MembershipApplicationFormScreen,
)
export const MembershipApplicationRejectedScreen = lazyScreen(
  async () => (await import("./MembershipApplicationRejectedScreen")).MembershipApplicationRejectedScreen,
)
export const MembershipPeriodsScreen = lazyScreen(
  async () => (await import("./periods/MembershipPeriodsScreen")).MembershipPeriodsScreen,
)
export const MembershipUnderReviewScreen = lazyScreen(
  async () => (await import("./MembershipUnderReviewScreen")).MembershipUnderReviewScreen,
)
