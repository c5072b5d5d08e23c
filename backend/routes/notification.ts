/*
 * Lists a student's notifications and keeps two separate marks: isRead on each notification, and
 * one time per user for the last glance. Every route starts from the caller's uid, so nobody
 * reaches another's notifications. The unglanced count looks only at that time, so reading a
 * notification doesn't lower it.
 */
import type { FastifyInstance } from "fastify"

import type { Notification } from "../data/notifications"
import { notFound } from "../server/ApiError"
import type { PageQuery } from "../server/paging"
import { page } from "../server/paging"

/**
 * Leaves userKey out of the answer and turns the stored time into an ISO string.
 */
const record = ({ userKey: _, createdAt, ...notification }: Notification) => ({
  ...notification,
  createdAt: new Date(createdAt).toISOString(),
})

export const notificationRoutes = async (app: FastifyInstance) => {
  const { state } = app

  // Newest first. The array is new but its objects are those in state, which is why setting isRead
  // on them lasts.
  const notificationsOf = (userKey: string) =>
    state.notifications
      .filter((notification) => notification.userKey === userKey)
      .toSorted((one, other) => other.createdAt - one.createdAt)

  // Another user's key gives the same not-found error as an unknown one.
  const findNotification = (userKey: string, key: string) => {
    const found = notificationsOf(userKey).find(({ notificationKey }) => notificationKey === key)
    if (!found) throw notFound("Notification")
    return found
  }

  app.get<{ Querystring: PageQuery }>("/v4/notifications", async ({ uid, query }) =>
    page(notificationsOf(uid), query).map(record),
  )
  app.get("/v3/notifications/unglanced-count", async ({ uid }) => {
    // Who has never looked counts from 0, so all their notifications are unglanced.
    const lastGlance = state.notificationGlances.get(uid) ?? 0
    return { count: notificationsOf(uid).filter(({ createdAt }) => createdAt > lastGlance).length }
  })
  app.put("/v3/notifications/last-glanced-at", async ({ uid }) => {
    state.notificationGlances.set(uid, Date.now())
    return {}
  })
  app.put("/v3/notifications/mark-all-as-read", async ({ uid }) => {
    for (const notification of notificationsOf(uid)) notification.isRead = true
    return {}
  })

  app.get<{ Params: { notificationKey: string } }>(
    "/v3/notifications/:notificationKey",
    async ({ uid, params }) => record(findNotification(uid, params.notificationKey)),
  )
  app.put<{ Params: { notificationKey: string } }>(
    "/v3/notifications/:notificationKey/mark-as-read",
    async ({ uid, params }) => {
      findNotification(uid, params.notificationKey).isRead = true
      return {}
    },
  )
}
