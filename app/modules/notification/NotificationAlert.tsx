/*
 * Draws one alert card from the image and text that the notification's specs supply, and opens
 * their path on a press. The flips play when the card mounts and unmounts, so it is the key given
 * by the parent that sets them off.
 */
import { observer } from "mobx-react-lite"
import { StyleSheet } from "react-native"
import { FlipInXUp, FlipOutXDown } from "react-native-reanimated"
import { AnimatedPressable } from "@/components/pressable/AnimatedPressable"
import { NOTIFICATION_HEIGHT } from "@/components/notification/notificationLayout"
import { useNotificationSpecs } from "@/components/notification/useNotificationSpecs"
import { useOpenNotification } from "@/components/notification/useOpenNotification"
import type { Notification } from "@/models/ModelsIndex"
import { timings } from "@/theme/ThemeIndex"

/**
 * Both flips last equally long, so in a swap the old card turns away while the new one turns in.
 */
const entering = new FlipInXUp().duration(timings.turtle)
const exiting = new FlipOutXDown().duration(timings.turtle)

type NotificationAlertProps = { notification: Notification; zIndex: number }

export const NotificationAlert = observer(({ notification, zIndex }: NotificationAlertProps) => {
  const { image, text, path } = useNotificationSpecs(notification, {
    textColor: "notificationText",
    isAlert: true,
  })
  const open = useOpenNotification(notification, path)
  return (
    <AnimatedPressable
      entering={entering}
      exiting={exiting}
      height={NOTIFICATION_HEIGHT}
      flexDirection="row"
      alignItems="center"
      paddingHorizontal="containerPaddingMd"
      backgroundColor="notificationBackground"
      borderRadius="xl"
      style={[styles.card, { zIndex }]}
      onPress={open}
    >
      {image}
      {text}
    </AnimatedPressable>
  )
})

/**
 * During a swap two cards exist at once, and absolute placement lets them overlap instead of
 * stacking. Such a box shrinks to its content, hence the full width.
 */
const styles = StyleSheet.create({ card: { position: "absolute", width: "100%" } })
