/*
 * Lists the store's notifications below the button that marks them as read, and decides whether
 * new ones may move what is on screen. Near the top they push in from above; further down the
 * visible rows hold their position.
 */
import { useScrollToTop } from "@react-navigation/native"
import type { FlashListRef } from "@shopify/flash-list"
import { observer } from "mobx-react-lite"
import { useRef, useState } from "react"
import { InfiniteScroller } from "@/components/ComponentsIndex"
import { useMainScreenListSize } from "@/hooks/list/useMainScreenListSize"
import type { Notification } from "@/models/ModelsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { logger } from "@/utils/logger/LoggerIndex"
import { MarkAllAsReadButton } from "./MarkAllAsReadButton"
import { NOTIFICATION_ITEM_HEIGHT, NotificationCard } from "./NotificationCard"

/**
 * Created once, so the prop keeps its identity between renders. Spreading false adds nothing,
 * which leaves the prop out near the top.
 */
const STAYS_IN_PLACE = { maintainVisibleContentPosition: {} }

export const NotificationList = observer(() => {
  const { notificationStore } = useStores()
  const { getNotifications, getNotificationsStatus, notificationsByCreated } = notificationStore
  const list = useRef<FlashListRef<Notification>>(null)
  useScrollToTop(list)

  // At the top, what is new comes into view.
  const [isBelowTop, setIsBelowTop] = useState(false)

  // The true sets this apart from the plain getNotifications() with which the scroller fetches.
  const refresh = () => {
    void getNotifications(true)
    logger.recordUserAction("pull_to_refesh_notifications")
  }

  // An offset of 98 still counts as the top, 99 does not; setting an unchanged value causes no new
  // round of rendering for the list. Cards draw their own separators, so the scroller's are
  // removed, and of five cards the one at index 4 goes without.
  return (
    <InfiniteScroller
      ref={list}
      data={notificationsByCreated}
      status={getNotificationsStatus}
      renderItem={({ item, index }) => (
        <NotificationCard notification={item} hideSeparator={index === notificationsByCreated.length - 1} />
      )}
      dataFetcher={() => getNotifications()}
      refresher={refresh}
      emptyState={{ icon: "bell-alert", tx: "notifications.placeholder" }}
      estimatedListSize={useMainScreenListSize()}
      extendsToBottomEdge
      removeSeparator
      onScroll={({ nativeEvent }) => setIsBelowTop(nativeEvent.contentOffset.y > NOTIFICATION_ITEM_HEIGHT)}
      {...(isBelowTop && STAYS_IN_PLACE)}
      ListHeaderComponent={<MarkAllAsReadButton />}
    />
  )
})
