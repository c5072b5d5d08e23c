import { observer } from "mobx-react-lite"
import { useMessaging } from "@/hooks/messaging/useMessaging"

/** Stands apart from the tabs, so that the set-up of push messages doesn't draw them again. */
export const Messaging = observer(() => {
  useMessaging()
  return null
})
