/*
 * Draws a notification as a pressable row with its age in the corner. useNotificationSpecs
 * supplies the picture, the text and a path made by the notification stack's builder; that path
 * then goes to useOpenNotification, which returns the press handler.
 */
import { observer } from "mobx-react-lite"
import { Pressable, Separator, Text } from "@/components/ComponentsIndex"
import { useNotificationSpecs } from "@/components/notification/useNotificationSpecs"
import { useOpenNotification } from "@/components/notification/useOpenNotification"
import type { Notification } from "@/models/ModelsIndex"
import { notificationStackPathBuilder } from "@/utils/navigation/notificationStackPathBuilder"
import { getNotificationCardColors } from "./getNotificationCardColors"

/**
 * A minimum, so a row may grow taller. NotificationList also uses it as the distance scrolled
 * before it counts as below the top.
 */
export const NOTIFICATION_ITEM_HEIGHT = 98
const MARK_WIDTH = 4

type NotificationCardProps = { notification: Notification; hideSeparator: boolean }

export const NotificationCard = observer(({ notification, hideSeparator }: NotificationCardProps) => {
  const { image, text, path } = useNotificationSpecs(notification, {
    pathBuilder: notificationStackPathBuilder,
  })
  const open = useOpenNotification(notification, path)
  // The right border keeps its width when read and just changes colour, so the content does not
  // shift. The separator is positioned absolutely and takes no height from the row.
  return (
    <Pressable
      flexDirection="row"
      alignItems="center"
      minHeight={NOTIFICATION_ITEM_HEIGHT}
      paddingVertical="containerPaddingSm"
      paddingLeft="screenPadding"
      paddingRight="containerPaddingMd"
      borderRightWidth={MARK_WIDTH}
      {...getNotificationCardColors(notification.isRead)}
      onPress={open}
    >
      {image}
      {text}
      <Text
        text={notification.timeSinceCreated}
        variant="bodyXs"
        alignSelf="flex-end"
        marginLeft="relatedContentMargin"
        marginBottom="containerPaddingSm"
      />
      {!hideSeparator && <Separator position="absolute" bottom={0} left={0} right={0} />}
    </Pressable>
  )
})
