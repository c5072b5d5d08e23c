/*
 * Fits Firebase's messaging functions to the app's own contract. Each call waits for the one
 * shared connection; without it, permissions read as "unavailable", asking for a token throws and
 * a deletion does nothing. `deletion` links the token calls: reading one waits for the latest
 * deletion.
 */
import { connectMessaging, type Connection, listenToMessaging } from "./connectMessaging"
import type { PushPermission, PushService } from "./contract"

type Status = Awaited<ReturnType<Connection["sdk"]["hasPermission"]>>

/**
 * Reading and requesting differ only in `ask`; both answers go through the same translation.
 */
const permissionBy = async (ask: (connection: Connection) => Promise<Status>): Promise<PushPermission> => {
  const connection = await connectMessaging()
  if (!connection) return "unavailable"

  const { AuthorizationStatus } = connection.sdk
  switch (await ask(connection)) {
    case AuthorizationStatus.AUTHORIZED:
      return "authorized"
    case AuthorizationStatus.PROVISIONAL:
    case AuthorizationStatus.EPHEMERAL:
      return "provisional"
    case AuthorizationStatus.DENIED:
      return "denied"
    default:
      return "undetermined"
  }
}

/** A token read meanwhile would still be the one that is about to go. */
let deletion: Promise<void> = Promise.resolve()

/**
 * `deletion` is set before anything is awaited, so a token asked for right afterwards already
 * waits for it. A failed deletion stays there as a rejected promise, which tells `getFCMToken` to
 * repeat it.
 */
const deleteToken = () => {
  deletion = connectMessaging().then((connection) => connection?.sdk.deleteToken(connection.messaging))
  return deletion
}

export const pushService: PushService = {
  readPermission: () => permissionBy(({ sdk, messaging }) => sdk.hasPermission(messaging)),
  requestPermission: () => permissionBy(({ sdk, messaging }) => sdk.requestPermission(messaging)),
  // A failed deletion is repeated once per call. If that fails too, the call rejects and no token
  // is read.
  getFCMToken: async () => {
    const connection = await connectMessaging()
    if (!connection) throw new Error("This build has no push service")

    // With the old token, the last student's messages would come as well.
    await deletion.catch(deleteToken)
    return connection.sdk.getToken(connection.messaging)
  },
  deleteToken,
  onTokenRefresh: (listener) =>
    listenToMessaging(({ sdk, messaging }) => sdk.onTokenRefresh(messaging, listener)),
  onMessage: (listener) => listenToMessaging(({ sdk, messaging }) => sdk.onMessage(messaging, listener)),
}
