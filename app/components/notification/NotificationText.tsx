import { observer } from "mobx-react-lite"
import { Highlight } from "@/components/highlight/Highlight"
import { Text } from "@/components/text/Text"
import type { Notification } from "@/models/notification/NotificationModel"
import type { ReColor } from "@/theme/ThemeIndex"
import { getTextKey, type NotificationSpecs } from "./getNotificationSpecs"
import { NOTIFICATION_TEXT_NUMBER_OF_LINES } from "./notificationLayout"

type NotificationTextProps = Pick<NotificationSpecs, "names" | "message"> & {
  notification: Notification
  color?: ReColor
}

const onOneLine = (message: string) => message.replace(/[\r\n]+/g, " ")

/** In the app's words where it has any, followed by what somebody wrote. */
export const NotificationText = observer(({ notification, names, message, color }: NotificationTextProps) => {
  const style = { variant: "bodySm", color: color ?? (message ? "textPrimary" : undefined) } as const
  return (
    <Text {...style} flex={1} numberOfLines={NOTIFICATION_TEXT_NUMBER_OF_LINES}>
      {names ? (
        <Highlight
          {...style}
          tx={getTextKey(notification.event.name)}
          txOptions={names}
          highlightProps={{ variant: "bodySmBold" }}
        />
      ) : (
        notification.fallbackMessage
      )}
      {message !== undefined && ` ${onOneLine(message)}`}
    </Text>
  )
})
