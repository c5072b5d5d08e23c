/*
 * The store's getter has two parts here: it supplies the notification, and it decides whether to
 * fetch at all. Once the record is held, `disableFetching` is true from the next render on, so a
 * held notification isn't loaded again by itself.
 */
import { useStores } from "@/models/root-store/RootStoreIndex"

import { useData } from "./useData"

/** Loads a notification that the store lacks. What it says doesn't change. */
export const useNotification = (notificationKey: string) => {
  const { getNotification, getNotificationStatus, notificationByKey } = useStores().notificationStore
  const { data, getData, status } = useData({
    fetcher: getNotification,
    dataKeys: notificationKey,
    getter: notificationByKey,
    status: getNotificationStatus,
    disableFetching: notificationByKey(notificationKey) !== undefined,
  })
  return { notification: data, getNotification: getData, getNotificationStatus: status }
}
