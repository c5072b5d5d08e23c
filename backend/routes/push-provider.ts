import type { FastifyInstance } from "fastify"

import type { Notification } from "../data/notifications"

declare module "fastify" {
  interface FastifyInstance {
    /** Sends a push message about a notification to all open apps of its user. */
    push(notification: Notification): void
  }
}

/** Push messages carry texts alone: a list of keys is JSON. */
export const toPushData = ({
  notificationKey,
  eventType,
  fallbackPath,
  metadata,
}: Pick<Notification, "notificationKey" | "eventType" | "fallbackPath" | "metadata">) => ({
  notificationKey,
  eventType,
  fallbackPath,
  ...Object.fromEntries(
    Object.entries(metadata)
      .filter(([name]) => /Keys?$/.test(name))
      .map(([name, value]) => [name, typeof value === "string" ? value : JSON.stringify(value)]),
  ),
})

/**
 * Stands in for the service that delivers push messages. An app in a browser makes up a token, tells the server by
 * its account's `fcmToken`, and listens at `/push-provider/{token}` with an `EventSource`. Each event holds the data
 * of one message.
 */
export const addPushProvider = (app: FastifyInstance) => {
  const devices = new Map<string, Set<(message: object) => void>>()

  app.decorate("push", (notification: Notification) => {
    for (const [token, userKey] of app.state.pushTokens) {
      if (userKey === notification.userKey)
        devices.get(token)?.forEach((send) => send(toPushData(notification)))
    }
  })

  app.get<{ Params: { token: string } }>("/push-provider/:token", (request, reply) => {
    const { token } = request.params
    reply.hijack()
    reply.raw.writeHead(200, {
      ...(reply.getHeaders() as Record<string, string>),
      "content-type": "text/event-stream",
      "cache-control": "no-store",
    })
    reply.raw.write(": open\n\n")

    const send = (message: object) => void reply.raw.write(`data: ${JSON.stringify(message)}\n\n`)
    const listeners = devices.get(token) ?? new Set()
    devices.set(token, listeners.add(send))
    request.raw.on("close", () => listeners.delete(send))
  })
}
