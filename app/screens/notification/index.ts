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
