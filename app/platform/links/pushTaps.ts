import { connectMessaging, listenToMessaging } from "../push/connectMessaging"
import type { PushTaps } from "./contract"

/** Which message launched the app, once somebody has asked. */
let launchMessageId: Promise<string | undefined> = Promise.resolve(undefined)

const readLaunchMessage = async () => {
  const connection = await connectMessaging()
  return connection ? connection.sdk.getInitialNotification(connection.messaging) : null
}

export const pushTaps: PushTaps = {
  launchMessage: () => {
    const message = readLaunchMessage()
    launchMessageId = message.then(
      (launched) => launched?.messageId,
      () => undefined,
    )
    return message
  },
  onTapped: (listener) =>
    listenToMessaging(({ sdk, messaging }) =>
      sdk.onNotificationOpenedApp(messaging, async (message) => {
        // iOS reports the tap that launched the app here as well.
        const launched = await launchMessageId
        if (!launched || message.messageId !== launched) listener(message)
      }),
    ),
}
