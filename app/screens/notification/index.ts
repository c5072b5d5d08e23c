/*
 * Exports the notification screens through lazyScreen, so that each module is imported when its
 * loader runs. The name after the import must match the module's named export.
 */
import { lazyScreen } from "../lazyScreen"

export const NotificationDetailScreen = lazyScreen(
  async () => (await import("./NotificationDetailScreen")).NotificationDetailScreen,
)
export const NotificationSettingsScreen = lazyScreen(
  async () => (await import("./NotificationSettingsScreen")).NotificationSettingsScreen,
)
export const NotificationsScreen = lazyScreen(
  async () => (await import("./NotificationsScreen")).NotificationsScreen,
)
export const PushNotificationsOnboarding = lazyScreen(
  async () => (await import("./push-onboarding/PushNotificationsOnboarding")).PushNotificationsOnboarding,
)
