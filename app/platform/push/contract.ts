import type { PushMessage } from "../links/contract"
import type { Unsubscribe } from "../Unsubscribe"

/** "unavailable": the build has no push service, so there is nothing to ask for. */
export type PushPermission = "authorized" | "provisional" | "denied" | "undetermined" | "unavailable"

/** Brings push messages to the app. */
export type PushService = {
  readPermission(): Promise<PushPermission>
  requestPermission(): Promise<PushPermission>
  /** What the server sends push messages for this device to. */
  getFCMToken(): Promise<string>
  /** Ends all push messages to this device until the server gets its next token. */
  deleteToken(): Promise<void>
  onTokenRefresh(listener: (token: string) => void): Unsubscribe
  /** Messages that come while the app is open, which the system doesn't show. */
  onMessage(listener: (message: PushMessage) => void): Unsubscribe
}
