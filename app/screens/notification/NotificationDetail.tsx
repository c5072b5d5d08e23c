/*
 * Shows a notification's logo, if it has one, its fallback message and the time it was created,
 * all in a scroll view.
 */
import { observer } from "mobx-react-lite"
import { ScrollView, StyleSheet } from "react-native"
import { Avatar } from "@/components/avatar/Avatar"
import { Body, Text } from "@/components/ComponentsIndex"
import { getPostTime } from "@/components/post/getPostTime"
import type { Notification } from "@/models/ModelsIndex"
import { colors, spacing } from "@/theme/ThemeIndex"

const LOGO_SIZE = 32
/**
 * A longer message is cut after this many lines; scrolling does not bring up the rest.
 */
const MAX_LINES = 21

export const NotificationDetail = observer(({ notification }: { notification: Notification }) => {
  const { image, fallbackMessage, createdAt } = notification
  return (
    <ScrollView style={styles.body} contentContainerStyle={styles.content}>
      {image && <Avatar size={LOGO_SIZE} source={image.get("md")} />}
      <Body text={fallbackMessage} numberOfLines={MAX_LINES} />
      <Text
        tx="posts-section.latest-post-date-time"
        txOptions={getPostTime(createdAt)}
        variant="bodyXs"
        color="textSecondary"
        numberOfLines={1}
      />
    </ScrollView>
  )
})

/**
 * Can stand below the component that uses it, because the component first runs after the whole
 * module has been evaluated.
 */
const styles = StyleSheet.create({
  body: { backgroundColor: colors.background },
  content: { padding: spacing.screenPadding, gap: spacing.relatedContentMargin },
})
