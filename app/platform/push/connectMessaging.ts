import type { Unsubscribe } from "../Unsubscribe"

type Sdk = typeof import("@react-native-firebase/messaging")
export type Connection = { sdk: Sdk; messaging: ReturnType<Sdk["getMessaging"]> }

const connect = async (): Promise<Connection | undefined> => {
  try {
    const sdk = await import("@react-native-firebase/messaging")
    return { sdk, messaging: sdk.getMessaging() }
  } catch (error) {
    console.warn("Push messages are unavailable in this build", error)
    return undefined
  }
}

let connection: ReturnType<typeof connect> | undefined

/** A build without the service's settings (see `app.config.ts`) has no connection: it says so once. */
export const connectMessaging = () => (connection ??= connect())

/** Listens as soon as the service is there. */
export const listenToMessaging = (listen: (connection: Connection) => Unsubscribe): Unsubscribe => {
  let isEnded = false
  let stop: Unsubscribe | undefined

  void connectMessaging().then((connected) => {
    if (connected && !isEnded) stop = listen(connected)
  })
  return () => {
    isEnded = true
    stop?.()
  }
}
