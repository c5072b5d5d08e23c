/*
 * Finds a user by email, builds a notification for their uid, stores it and hands it to app.push.
 * The order matters: an unknown address throws before anything is stored, and the notification is
 * already in the state when it is pushed.
 */
import type { FastifyInstance } from "fastify"

import { newNotification } from "../data/notifications"
import type { NotificationContent } from "../data/notificationSamples"
import { userByEmail } from "../identity/IdentityUser"
import { notFound } from "../server/ApiError"
import { anyText, partial, text } from "../server/schemas"

type Body = { email: string; eventType: string } & Partial<Omit<NotificationContent, "image">>

/**
 * partial leaves its fields optional, so required is added for the two that the route needs to
 * find the user and choose the kind.
 */
const body = {
  ...partial({
    email: anyText,
    eventType: text,
    metadata: { type: "object" },
    fallbackMessage: text,
    fallbackPath: text,
  }),
  required: ["email", "eventType"],
}

/** `/control/notifications` tells a user of something. What is left out is as in the sample of that kind. */
export const notificationControlRoutes = async (app: FastifyInstance) => {
  const { state } = app

  app.post<{ Body: Body }>("/notifications", { schema: { body } }, async ({ body: sent }) => {
    const { email, eventType, ...content } = sent
    const user = userByEmail(state.identityUsers, email)
    if (!user) throw notFound("User")

    const notification = newNotification(user.uid, eventType, content)
    state.notifications.push(notification)
    app.push(notification)
    return { notificationKey: notification.notificationKey }
  })
}
