/*
 * Draws a bell with a badge that counts the unglanced notifications, and pushes the notifications
 * screen on a press. Both values are read from the store during the observer's render, so the
 * badge follows the store by itself.
 */
import { StackActions, useNavigation } from "@react-navigation/native"
import { observer } from "mobx-react-lite"
import { Box } from "@/components/box/Box"
import { ActionButton } from "@/components/button/ActionButton"
import { NotificationBadge } from "@/components/notification-badge/NotificationBadge"
import { useStores } from "@/models/root-store/RootStoreIndex"

/**
 * Negative, so the badge sticks out 3 beyond the button's top and right edges.
 */
const BADGE_OVERHANG = -3

/** The bell that opens the notifications where no tab does. */
export const NotificationsButton = observer(() => {
  const navigation = useNavigation()
  const { hasUnglancedNotifications, unglancedNotificationCount } = useStores().notificationStore
  return (
    <Box>
      <ActionButton icon="bell" onPress={() => navigation.dispatch(StackActions.push("notifications"))} />
      {hasUnglancedNotifications && (
        <NotificationBadge
          count={unglancedNotificationCount}
          position="absolute"
          top={BADGE_OVERHANG}
          right={BADGE_OVERHANG}
          pointerEvents="none"
        />
      )}
    </Box>
  )
})
NotificationsButton.displayName = "NotificationsButton"
