import { addNotificationResponseReceivedListener, getLastNotificationResponse } from "expo-notifications"
import type { NotificationResponse } from "expo-notifications"
import type { PushTaps } from "./contract"

const toMessage = ({ notification }: NotificationResponse) => ({ data: notification.request.content.data })

export const pushTaps: PushTaps = {
  launchMessage: async () => {
    const response = getLastNotificationResponse()
    return response && toMessage(response)
  },
  onTapped: (listener) => {
    const subscription = addNotificationResponseReceivedListener((response) => listener(toMessage(response)))
    return () => subscription.remove()
  },
}
