/*
 * Wraps the auth screens in lazyScreen, each with a dynamic import of its own, so that importing
 * this index doesn't load their modules by itself.
 */
import { lazyScreen } from "../lazyScreen"

export const LandingPage = lazyScreen(async () => (await import("./landing-page/LandingPage")).LandingPage)
export const ResetPassword = lazyScreen(
  async () => (await import("./reset-password/ResetPassword")).ResetPassword,
)
export const ResetPasswordPending = lazyScreen(
  async () => (await import("./reset-password/ResetPasswordPending")).ResetPasswordPending,
)
export const VerifyAccountScreen = lazyScreen(
  async () => (await import("./VerifyAccountScreen")).VerifyAccountScreen,
)
