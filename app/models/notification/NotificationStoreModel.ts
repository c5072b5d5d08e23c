import { toGenerator, types } from "mobx-state-tree"

import { asChange } from "@/services/api/asChange"
import { getNotification } from "@/services/api/notification/getNotification"
import { getNotifications } from "@/services/api/notification/getNotifications"
import { getUnglancedNotificationCount } from "@/services/api/notification/getUnglancedNotificationCount"
import { markAllNotificationsAsRead } from "@/services/api/notification/markAllNotificationsAsRead"
import type { MappedNotification } from "@/services/api/notification/notificationMapper"
import { updateNotificationsLastGlancedAtDate } from "@/services/api/notification/updateNotificationsLastGlancedAtDate"
import { logger } from "@/utils/logger/LoggerIndex"

import { addToMap } from "../helpers/addToMap"
import { asyncAction, type Flow } from "../helpers/asyncAction"
import { createOpenAnswers } from "../helpers/createOpenAnswers"
import { isAccepted } from "../helpers/isAccepted"
import { pressClock } from "../helpers/pressClock"
import { runCountRequest } from "../helpers/runCountRequest"
import { runRequest } from "../helpers/runRequest"
import { type PageOutcome, status } from "../helpers/status"
import { withEnvironment } from "../helpers/withEnvironment"
import { withPagination } from "../helpers/withPagination"
import { type Notification, NotificationModel, type NotificationSnapshot } from "./NotificationModel"

/** What the student has been told, and how much of it has come since they last looked. */
export const NotificationStoreModel = types
  .model("NotificationStore", {
    notifications: types.map(NotificationModel),
    unglancedNotificationCount: 0,
  })
  .volatile(status("getNotifications"))
  .volatile(status("getNotification"))
  .volatile(status("getUnglancedNotificationCount"))
  .volatile(() => ({
    /** How often the newest have been loaded. */
    newestLoadCount: 0,
    /** How often the list has begun anew. */
    restartCount: 0,
    /** Whether the server has taken the latest request to mark all as read. */
    marking: Promise.resolve(true),
    openMarkings: createOpenAnswers(),
    latestMarking: 0,
  }))
  .extend(withEnvironment)
  .extend(withPagination())
  .views((self) => ({
    get notificationList(): Notification[] {
      return [...self.notifications.values()]
    },
    notificationByKey(key: string): Notification | undefined {
      return self.notifications.get(key)
    },
    get hasUnglancedNotifications(): boolean {
      return self.unglancedNotificationCount !== 0
    },
  }))
  .views((self) => ({
    /** The newest first. */
    get notificationsByCreated(): Notification[] {
      return self.notificationList.sort((a, b) => b.createdAt.getTime() - a.createdAt.getTime())
    },
    get hasNotifications(): boolean {
      return self.notifications.size > 0
    },
    get hasUnreadNotifications(): boolean {
      return self.notificationList.some(({ isRead }) => !isRead)
    },
  }))
  .views((self) => ({
    /** Those that are up as banners, the newest first. */
    get alerts(): Notification[] {
      return self.notificationsByCreated.filter(({ showAlert }) => showAlert)
    },
  }))
  .actions((self) => ({
    /** Marks those that are held, for as long as the server doesn't refuse. */
    followMarking(keys: readonly string[]) {
      for (const key of keys) {
        const notification = self.notificationByKey(key)
        if (notification && !notification.isRead) void self.marking.then(notification.markLocalAsRead())
      }
    },
  }))
  .actions((self) => ({
    addNotifications(notifications: readonly MappedNotification[]) {
      // Which metadata an event has, only the model knows: it refuses what doesn't fit.
      for (const notification of notifications)
        addToMap(self.notifications, notification as NotificationSnapshot)
      if (!self.openMarkings.isEmpty() || pressClock.isBefore(self.latestMarking))
        self.followMarking(notifications.map(({ key }) => key))
    },
    incrementUnglancedNotificationCount() {
      self.unglancedNotificationCount++
    },
  }))
  .actions((self) => ({
    /** Forgets all others. */
    setNotifications(notifications: readonly MappedNotification[]) {
      const keys = new Set(notifications.map(({ key }) => key))
      for (const { key } of self.notificationList) if (!keys.has(key)) self.notifications.delete(key)
      self.addNotifications(notifications)
    },
  }))
  .actions((self) => ({
    /** Leaves up those that are up as banners. */
    refreshNotifications(notifications: readonly MappedNotification[]) {
      const isUp = (key: string) => self.notificationByKey(key)?.showAlert ?? false
      self.addNotifications(notifications.map((each) => ({ ...each, showAlert: isUp(each.key) })))
    },
    /** Begins the list anew with its first page. */
    restart(notifications: readonly MappedNotification[], receivedCount: number) {
      self.restartCount++
      self.reread()
      self.flipPage(receivedCount)
      self.setNotifications(notifications)
    },
  }))
  .actions((self) => ({
    /** Loads the next page, or the first one again. */
    getNotifications: asyncAction(self, function* (isReset: boolean = false): Flow<PageOutcome> {
      if (self.getNotificationsStatus === "pending" || (!isReset && self.onLastPage)) return undefined

      const { restartCount } = self
      const page = { offset: isReset ? 0 : self.currentOffset, limit: self.offsetIncrement }
      return yield* runRequest(self, "getNotifications", getNotifications(page), (reply) => {
        if (page.offset === 0) self.newestLoadCount++
        if (isReset) return self.restart(reply.notifications, reply.receivedCount)
        // This page doesn't follow on a list that has begun anew meanwhile.
        if (restartCount !== self.restartCount) return
        self.flipPage(reply.receivedCount)
        self.addNotifications(reply.notifications)
      })
    }),
    getNotification: asyncAction(self, (key: string) =>
      runRequest(self, "getNotification", getNotification(key), ({ notification }) =>
        self.addNotifications([notification]),
      ),
    ),
    /** Shows a notification as a banner. One that is held shows even when it can't be loaded again. */
    getAlert: asyncAction(self, function* (key: string): Flow {
      const request = getNotification(key)
      const outcome = yield* runRequest(self, "getNotification", request, ({ notification }) =>
        self.addNotifications([{ ...notification, showAlert: true }]),
      )
      if (outcome === "error") self.notificationByKey(key)?.setShowAlert(true)
    }),
    getUnglancedNotificationCount: asyncAction(self, () =>
      runCountRequest(self, "getUnglancedNotificationCount", getUnglancedNotificationCount, ({ count }) => {
        self.unglancedNotificationCount = count
      }),
    ),
    resetUnglancedNotificationCount() {
      self.unglancedNotificationCount = 0
      const answer = isAccepted(self.env, updateNotificationsLastGlancedAtDate)
      // A count that is on its way may be from before.
      pressClock.open(answer.then(pressClock.countAnswer))
    },
  }))
  .actions((self) => ({
    /** Puts what is new above what is held. Once the list has begun, its status says nothing of it. */
    getNewNotifications: asyncAction(self, function* (): Flow {
      const hasBegun = self.currentOffset > 0 || self.onLastPage
      if (!hasBegun) {
        yield self.getNotifications()
        return
      }
      const page = { offset: 0, limit: self.offsetIncrement }
      const silent = { env: self.env, ...status("getNotifications")() }
      yield* runRequest(silent, "getNotifications", getNotifications(page), (reply) => {
        self.newestLoadCount++
        const { notifications, receivedCount } = reply
        const oldest = notifications.at(-1)
        const isPageNew = receivedCount === page.limit && oldest && !self.notifications.has(oldest.key)
        // There may be more between them and those that are held.
        if (isPageNew) self.restart(notifications, receivedCount)
        else self.refreshNotifications(notifications)
      })
    }),
  }))
  .actions((self) => ({
    /** Marks all on the server, also those that the store lacks, and tells whether it took that. */
    markAllAsRead: asyncAction(self, function* (): Flow<boolean> {
      const { newestLoadCount } = self
      logger.log("mark_all_notifications_as_read")
      self.marking = isAccepted(self.env, asChange(markAllNotificationsAsRead))
      self.openMarkings.add(self.marking)
      self.followMarking([...self.notifications.keys()])
      const isMarked = yield* toGenerator(self.marking)
      if (!isMarked) return false
      self.latestMarking = pressClock.countAnswer()
      logger.recordUserAction("mark_all_notifications_as_read")
      // What has been loaded meanwhile may be newer than the marking.
      yield self.openMarkings.whenEmpty()
      if (newestLoadCount !== self.newestLoadCount) yield self.getNewNotifications()
      return true
    }),
  }))
