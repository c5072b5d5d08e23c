import { useFocusEffect } from "@react-navigation/native"
import { reaction } from "mobx"
import { useCallback } from "react"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { useFocusEvent } from "@/utils/records/useFocusEvent"
import { useReconnection } from "@/utils/useReconnection"

/** Keeps the open list up to date, and tells the server only of what it has loaded that it has been seen. */
export const useNewNotifications = () => {
  const { notificationStore } = useStores()
  const load = useCallback(() => void notificationStore.getNewNotifications(), [notificationStore])

  useFocusEffect(
    useCallback(() => {
      load()
      const ends = [
        reaction(
          () => notificationStore.newestLoadCount,
          () => notificationStore.resetUnglancedNotificationCount(),
        ),
        reaction(
          () => notificationStore.unglancedNotificationCount,
          (count) => count > 0 && load(),
        ),
      ]
      return () => ends.forEach((end) => end())
    }, [notificationStore, load]),
  )
  useFocusEvent((trigger) => trigger === "app_focus" && load())
  useReconnection(load)
}
