import { observer } from "mobx-react-lite"
import { Box, Pressable, Text } from "@/components/ComponentsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"

const HEIGHT = 40

export const MarkAllAsReadButton = observer(() => {
  const { hasUnreadNotifications, markAllAsRead } = useStores().notificationStore
  if (!hasUnreadNotifications) return null
  return (
    <Box height={HEIGHT} flexDirection="row" justifyContent="flex-end" paddingHorizontal="screenPadding">
      <Pressable justifyContent="center" onPress={() => void markAllAsRead()}>
        <Text tx="notifications.mark-all-as-read" variant="bodyMd" color="textSecondary" />
      </Pressable>
    </Box>
  )
})
