/*
 * Builds the server with its state, hooks, error replies and routes. A request first meets the
 * origin hook, then its body is read and logged, and a staged reply may step in. After that come
 * the token check where a plugin has one, the schema, the settling of purchases and the handler.
 * Decorations and hooks on the root `app` are inherited by the plugins registered below.
 */
import type { FastifyInstance, FastifyRequest } from "fastify"
import Fastify from "fastify"

import type { State } from "../createState"
import { createState } from "../createState"
import { authRoutes } from "../routes/auth"
import { controlRoutes } from "../routes/control"
import { healthRoutes } from "../routes/health"
import { identityProviderRoutes } from "../routes/identity-provider"
import { paymentProviderRoutes } from "../routes/payment-provider"
import { pictureRoutes } from "../routes/picture"
import { addPushProvider } from "../routes/push-provider"
import { studentAppRoutes } from "../routes/studentAppRoutes"
import { uploadRoutes } from "../routes/upload"
import { webPageRoutes } from "../routes/web-page"
import { settlePurchases } from "../shop/settlePurchases"
import { checkAccess } from "./access"
import { ApiError } from "./ApiError"
import { addBodyParsers } from "./bodyParsers"
import { allowLoopbackOrigins } from "./cors"
import { fillInOwnOrigin } from "./ownOrigin"
import type { LoggedRequest } from "./requestLog"
import { logRequest, pathOf } from "./requestLog"
import { loseAnswer, sendStagedReply } from "./stagedReplies"
import { serveWebApp } from "./webApp"

declare module "fastify" {
  interface FastifyInstance {
    /** The sample data and what callers have changed. A reset refills this same object. */
    state: State
  }
  interface FastifyRequest {
    logged: LoggedRequest | null
    isAnswerLost: boolean
  }
}

/**
 * 30 MiB, or 31,457,280 bytes. Fastify refuses a larger body with a 413.
 */
const MAX_BODY = 30 * 1024 * 1024

/**
 * The hook stays inside the plugin it is added to, so routes registered without this wrapper need
 * no token. It runs before the schema check, so a missing token gives a 401 even with a bad body.
 */
const withTokens = (routes: (app: FastifyInstance) => Promise<void>) => async (app: FastifyInstance) => {
  app.addHook("preValidation", checkAccess)
  await routes(app)
}

const sendNotFound = async (request: FastifyRequest) => {
  throw new ApiError(404, `No such endpoint: ${request.method} ${pathOf(request)}`)
}

export const buildServer = async ({ web, log }: { web?: string; log: boolean }) => {
  // Closing the server also ends open push streams, which would otherwise hold it up. The Ajv
  // options turn off Fastify's defaults: "3" isn't turned into a number, and fields that a schema
  // forbids are refused instead of removed.
  const app = Fastify({
    bodyLimit: MAX_BODY,
    forceCloseConnections: true,
    routerOptions: { ignoreDuplicateSlashes: true, maxParamLength: 500 },
    ajv: { customOptions: { coerceTypes: false, removeAdditional: false } },
  })
  app.decorate("state", createState())
  app.decorateRequest("uid", "")
  app.decorateRequest("logged", null)
  app.decorateRequest("isAnswerLost", false)
  addBodyParsers(app)

  // After the body has been read, so that the log has it even when the request is refused.
  app.addHook("preValidation", logRequest)
  // Root hooks run before those of plugins, so this comes ahead of the token check.
  app.addHook("preValidation", sendStagedReply)
  app.addHook("onRequest", allowLoopbackOrigins)
  // Runs before the handler, so that it sees purchases already settled.
  app.addHook("preHandler", async () => settlePurchases(app.state))
  app.addHook("onSend", fillInOwnOrigin)
  app.addHook("onSend", loseAnswer)
  app.addHook("onResponse", async (request, reply) => {
    if (request.logged) request.logged.status = reply.statusCode
    if (log) console.log(`${request.method} ${pathOf(request)} ${reply.statusCode}`)
  })

  app.setErrorHandler<Error & { statusCode?: number }>((error, _request, reply) => {
    if (error instanceof ApiError) return reply.code(error.statusCode).send({ error: error.error })
    const status = error.statusCode ?? 500
    // Failures on the server's side are printed here and hidden from the caller; for lower
    // statuses, such as a failed schema check, the message is passed on.
    if (status >= 500) console.error(error)
    return reply.code(status).send({ error: status >= 500 ? "Internal server error" : error.message })
  })
  app.setNotFoundHandler(sendNotFound)

  // Called directly and not through `register`, which would keep `push` inside its own plugin, out
  // of reach of the other routes.
  addPushProvider(app)
  await app.register(withTokens(studentAppRoutes), { prefix: "/student-app" })
  await app.register(withTokens(authRoutes), { prefix: "/auth" })
  await app.register(withTokens(healthRoutes))
  await app.register(identityProviderRoutes)
  await app.register(paymentProviderRoutes)
  await app.register(controlRoutes, { prefix: "/control" })
  await app.register(pictureRoutes)
  await app.register(uploadRoutes)
  await app.register(webPageRoutes)
  if (web) await app.register(serveWebApp(web))
  return app
}
