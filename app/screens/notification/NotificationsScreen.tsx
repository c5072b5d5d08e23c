import { DetailHeader, Screen } from "@/components/ComponentsIndex"
import { AppSearchScreen } from "@/modules/ModulesIndex"
import { NotificationList } from "./NotificationList"
import { useNewNotifications } from "./useNewNotifications"

/** A tab's screen, or one that the bell opens where the offers have taken the tab's place. */
export const NotificationsScreen = () => {
  useNewNotifications()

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
