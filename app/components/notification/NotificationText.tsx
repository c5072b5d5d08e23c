/*
 * Writes a notification's text: a translated sentence with highlighted names, or the server's own
 * words when there are no names, then any message somebody wrote. In the banner the same words
 * also go to an announcement, stripped of their highlight marks, and the text's scaling is capped.
 */
import { observer } from "mobx-react-lite"
import { Highlight } from "@/components/highlight/Highlight"
import { splitHighlights } from "@/components/highlight/splitHighlights"
import { Announcement } from "@/components/text/Announcement"
import { Text } from "@/components/text/Text"
import { translate } from "@/i18n/I18nIndex"
import type { Notification } from "@/models/notification/NotificationModel"
import type { ReColor } from "@/theme/ThemeIndex"
import { getTextKey, type NotificationSpecs } from "./getNotificationSpecs"
import { NOTIFICATION_MAX_TEXT_SCALE, NOTIFICATION_TEXT_NUMBER_OF_LINES } from "./notificationLayout"

/**
 * Takes names and message straight from the specs that getNotificationSpecs returns.
 */
type NotificationTextProps = Pick<NotificationSpecs, "names" | "message"> & {
  notification: Notification
  color?: ReColor
  /** It stands in the banner. */
  isAlert?: boolean
}

/**
 * A run of line breaks becomes one space, so "a\r\n\nb" turns into "a b" and blank lines don't use
 * up the limited number of lines.
 */
const onOneLine = (message: string) => message.replace(/[\r\n]+/g, " ")

/** In the app's words where it has any, followed by what somebody wrote. */
export const NotificationText = observer((props: NotificationTextProps) => {
  const { notification, names, message, color, isAlert } = props
  // A given colour wins. Otherwise a text with a message gets textPrimary, and one without leaves
  // the colour to the text component.
  const style = { variant: "bodySm", color: color ?? (message ? "textPrimary" : undefined) } as const
  // The translation still contains its highlight marks here; Highlight interprets them, and the
  // announcement removes them.
  const title = names ? translate(getTextKey(notification.event.name), names) : notification.fallbackMessage
  // The leading space parts the message from the title; without a message nothing is added.
  const quote = message === undefined ? "" : ` ${onOneLine(message)}`
  return (
    <>
      <Text
        {...style}
        flex={1}
        numberOfLines={NOTIFICATION_TEXT_NUMBER_OF_LINES}
        maxFontSizeMultiplier={isAlert ? NOTIFICATION_MAX_TEXT_SCALE : undefined}
      >
        {names ? <Highlight {...style} text={title} highlightProps={{ variant: "bodySmBold" }} /> : title}
        {quote}
      </Text>
      {isAlert && <Announcement text={splitHighlights(title).join("") + quote} />}
    </>
  )
})
