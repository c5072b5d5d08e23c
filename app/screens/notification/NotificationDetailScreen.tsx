/*
 * Loads the notification named in the route and shows it beneath a header that is there from the
 * start. Without a notification the placeholder takes over, and it gets a refresher whatever the
 * status is.
 */
import { observer } from "mobx-react-lite"
import { DetailHeader, NoDataView, Screen } from "@/components/ComponentsIndex"
import { useNotification } from "@/hooks/data/DataHooksIndex"
import type { AnyParamList } from "@/utils/navigation/routes"
import { NotificationDetail } from "./NotificationDetail"

type NotificationDetailScreenProps = { route: { params: AnyParamList["notificationDetail"] } }

/** The server's own words, for notifications that are about nothing else in the app. */
export const NotificationDetailScreen = observer(({ route }: NotificationDetailScreenProps) => {
  // Kept whole, so that getNotification is called as a method of this object.
  const loaded = useNotification(route.params.notificationKey)
  return (
    <Screen>
      <DetailHeader headerTx="notification-detail.header-text" />
      {loaded.notification ? (
        <NotificationDetail notification={loaded.notification} />
      ) : (
        <NoDataView
          icon="bell-alert"
          status={loaded.getNotificationStatus}
          refresher={() => void loaded.getNotification()}
        />
      )}
    </Screen>
  )
})
