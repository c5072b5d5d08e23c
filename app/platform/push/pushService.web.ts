import { generateUid } from "@/utils/generateUid"
import type { PushService } from "./contract"
import { readPagePermission, setPagePermission } from "./pagePush"

const token = generateUid("page")

/** Only the local backend sends push messages to pages. */
export const pushService: PushService = {
  readPermission: async () => readPagePermission(),
  requestPermission: async () => {
    if (readPagePermission() === "undetermined") setPagePermission("authorized")
    return readPagePermission()
  },
  getToken: async () => token,
  onTokenRefresh: () => () => undefined,
  onMessage: (listener) => {
    const messages = new EventSource(`${__ENV__.SERVER_BASE_URL}/push-provider/${token}`)
    messages.onmessage = ({ data }: MessageEvent<string>) => listener({ data: JSON.parse(data) })
    return () => messages.close()
  },
}
