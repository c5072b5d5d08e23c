/*
 * Offers to mark everything as read, in a row that takes up space just while something is unread.
 * The saving's promise goes to the refusal dialog's hook.
 */
import { observer } from "mobx-react-lite"
import { Box, Pressable, Text } from "@/components/ComponentsIndex"
import { useRefusalDialog } from "@/components/dialog/useRefusalDialog"
import { useStores } from "@/models/root-store/RootStoreIndex"

const HEIGHT = 40

export const MarkAllAsReadButton = observer(() => {
  const followSaving = useRefusalDialog()
  const { hasUnreadNotifications, markAllAsRead } = useStores().notificationStore
  // Stands after the hooks, whose order must not change between renders. The observer brings the
  // row back when the flag turns.
  if (!hasUnreadNotifications) return null
  return (
    <Box height={HEIGHT} flexDirection="row" justifyContent="flex-end" paddingHorizontal="screenPadding">
      <Pressable justifyContent="center" onPress={() => void followSaving(markAllAsRead())}>
        <Text tx="notifications.mark-all-as-read" variant="bodyMd" color="textSecondary" />
      </Pressable>
    </Box>
  )
})
