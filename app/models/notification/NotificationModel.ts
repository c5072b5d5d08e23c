/*
 * Holds one notification and lets it be marked as read ahead of the server. Marking sets isRead at
 * once, and the answer then settles whether that stands or the earlier value returns. The first
 * step can also be used without a request of its own, as the store does when one request covers
 * many notifications; whoever uses it has to pass the result to the function it returns.
 */
import { getSnapshot, type Instance, isAlive, type SnapshotIn, types } from "mobx-state-tree"

import { markNotificationAsRead } from "@/services/api/notification/markNotificationAsRead"
import { logger } from "@/utils/logger/LoggerIndex"

import { applyCheckedSnapshot } from "../helpers/applyCheckedSnapshot"
import { asyncAction, type Flow } from "../helpers/asyncAction"
import { createOptimisticChanges } from "../helpers/createOptimisticChanges"
import { getTimeFromNow } from "../helpers/getTimeFromNow"
import { sendRequest } from "../helpers/sendRequest"
import { withEnvironment } from "../helpers/withEnvironment"
import { withRootStore } from "../helpers/withRootStore"
import { ImageSourceModel } from "../value/ImageSourceModel"
import { NotificationEventModel } from "./NotificationEventModel"

const NotificationFieldsModel = types.model("Notification", {
  key: types.identifier,
  createdAt: types.Date,
  event: NotificationEventModel,
  /** The server's own words, for events that the app has none for. */
  fallbackMessage: types.string,
  fallbackPath: types.string,
  image: types.maybeNull(ImageSourceModel),
  isRead: types.boolean,
  /** Whether it is up as a banner. */
  showAlert: false,
})

/**
 * Taken from the fields alone, since setSelf inside NotificationModel uses it and a type drawn
 * from the full model would refer to itself.
 */
export type NotificationSnapshot = SnapshotIn<typeof NotificationFieldsModel>

export const NotificationModel = NotificationFieldsModel.extend(withEnvironment)
  .extend(withRootStore)
  .views((self) => ({
    get timeSinceCreated(): string {
      return getTimeFromNow(self.createdAt, self.rootStore.settingsStore.language)
    },
    // Gives the date as milliseconds and the metadata as a snapshot, so that the logger gets plain
    // values and not live nodes.
    get loggerMeta() {
      return {
        key: self.key,
        created_at: self.createdAt.getTime(),
        is_read: self.isRead,
        event_metadata: getSnapshot(self.event.metadata),
        event_name: self.event.name,
      }
    },
  }))
  .actions((self) => ({
    // An action of its own, because the callback from markLocalAsRead runs after that action has
    // ended, when MobX-State-Tree no longer allows direct writes.
    setIsRead(isRead: boolean) {
      self.isRead = isRead
    },
  }))
  .actions((self) => {
    const marks = createOptimisticChanges<{ isRead: boolean }>()
    return {
      // A snapshot may date from before the marking. If true is held ahead of the server and false
      // comes in, true stays and the other fields are taken over.
      setSelf(snapshot: NotificationSnapshot) {
        applyCheckedSnapshot(self, { ...snapshot, isRead: marks.isAhead() ? self.isRead : snapshot.isRead })
      },
      setShowAlert(isShown: boolean) {
        self.showAlert = isShown
      },
      /** Marks it before the server has. The result ends that, and undoes it where the server refused. */
      markLocalAsRead() {
        // Opened with the value from before, which is what a refusal goes back to: false for an
        // unread notification, still true for one that was read already.
        const end = marks.open({ isRead: self.isRead }, { isRead: true })
        self.isRead = true
        return (isAccepted: boolean) => {
          const values = end(isAccepted)
          // The store may have dropped this notification while the request ran, and a dead node
          // must not be written to.
          if (isAlive(self)) self.setIsRead(values.isRead ?? true)
        }
      },
    }
  })
  .actions((self) => ({
    markAsRead: asyncAction(self, function* (): Flow {
      logger.log("mark_notification_as_read")
      const end = self.markLocalAsRead()
      const isAccepted = yield* sendRequest(self, markNotificationAsRead(self.key))
      end(isAccepted)
      if (isAccepted) logger.recordUserAction("mark_notification_as_read", self.key, self.loggerMeta)
    }),
  }))

export interface Notification extends Instance<typeof NotificationModel> {}
