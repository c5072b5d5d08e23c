/*
 * Receives push messages over a server-sent event stream whose address contains the page's own
 * token. `onMessage` opens the stream, and `getFCMToken` holds the token back until it is open, so
 * that nothing is sent to a token before the page can hear it.
 */
import { generateUid } from "@/utils/generateUid"
import type { PushService } from "./contract"
import { readPagePermission, setPagePermission } from "./pagePush"

const token = generateUid("page")
let isReachable: Promise<unknown> = Promise.resolve()

/** Only the local backend sends push messages to pages. */
export const pushService: PushService = {
  readPermission: async () => readPagePermission(),
  requestPermission: async () => {
    // Only an undecided permission is granted by asking; a "denied" one stays.
    if (readPagePermission() === "undetermined") setPagePermission("authorized")
    return readPagePermission()
  },
  getFCMToken: async () => {
    await isReachable
    return token
  },
  // A page listens only while somebody is signed in.
  deleteToken: async () => undefined,
  onTokenRefresh: () => () => undefined,
  onMessage: (listener) => {
    const messages = new EventSource(`${__ENV__.SERVER_BASE_URL}/push-provider/${token}`)
    isReachable = new Promise((resolve) => (messages.onopen = resolve))
    messages.onmessage = ({ data }: MessageEvent<string>) => listener({ data: JSON.parse(data) })
    return () => messages.close()
  },
}
