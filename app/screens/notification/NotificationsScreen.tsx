import { useFocusEffect } from "@react-navigation/native"
import { reaction } from "mobx"
import { useCallback } from "react"
import { DetailHeader, Screen } from "@/components/ComponentsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { AppSearchScreen } from "@/modules/ModulesIndex"
import { NotificationList } from "./NotificationList"

/** A tab's screen, or one that the bell opens where the offers have taken the tab's place. */
export const NotificationsScreen = () => {
  const { notificationStore } = useStores()
  useFocusEffect(
    useCallback(() => {
      notificationStore.resetUnglancedNotificationCount()
      // What arrives from now on shows in the list at once.
      return reaction(
        () => notificationStore.hasUnglancedNotifications,
        (isNew) => isNew && notificationStore.resetUnglancedNotificationCount(),
      )
    }, [notificationStore]),
  )

  if (__FLAGS__.OFFERS_APP_1) {
    return (
      <Screen>
        <DetailHeader headerTx="notifications.header-text" />
        <NotificationList />
      </Screen>
    )
  }
  return (
    <AppSearchScreen tab="notifications">
      <Screen>
        <NotificationList />
      </Screen>
    </AppSearchScreen>
  )
}
