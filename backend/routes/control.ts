/*
 * Lets a caller look into the running server's state and change it: staged replies, logged
 * requests, mails, feature flags, the build number and identity users. The handlers share the one
 * `state` object of `app` and write to it in place, so a change shows wherever that object is
 * read. Schemas check the request bodies before a handler runs.
 */
import type { FastifyInstance } from "fastify"

import type { FeatureFlags } from "../../app/config/featureFlags"
import { featureFlags } from "../../app/config/featureFlags"
import { createState } from "../createState"
import type { IdentityUser } from "../identity/IdentityUser"
import { userByEmail } from "../identity/IdentityUser"
import { notFound } from "../server/ApiError"
import { anyText, flag, object, partial, text, wholeNumber } from "../server/schemas"
import type { StagedReply } from "../server/stagedReplies"
import { notificationControlRoutes } from "./control-notification"
import { postControlRoutes } from "./control-post"
import { shopControlRoutes } from "./control-shop"

/**
 * `required` stands after the spread so that it has the last word: `path` must be given, the rest
 * may be left out. The empty schema for `body` lets any JSON through.
 */
const stagedReply = {
  ...partial({
    path: { type: "string", pattern: "^/" },
    method: text,
    status: wholeNumber(200, 599),
    body: {},
    delayMs: wholeNumber(0, 3_600_000),
    drop: flag,
    lose: flag,
    times: wholeNumber(1, 1_000_000),
  }),
  required: ["path"],
}

const userChanges = partial({
  verified: flag,
  disabled: flag,
  password: text,
  tokenSeconds: wholeNumber(1, 86_400),
})

/**
 * `verified` stands apart because the user's own field is called `emailVerified`, so it can't be
 * copied over by name.
 */
type UserChanges = Partial<Pick<IdentityUser, "disabled" | "password" | "tokenSeconds">> & {
  verified?: boolean
}

/** For tests, and for people who want to see what the app does when ... */
export const controlRoutes = async (app: FastifyInstance) => {
  const { state } = app

  await app.register(shopControlRoutes)
  await app.register(postControlRoutes)
  await app.register(notificationControlRoutes)

  /** Everything as it was at the start, also what was staged, logged and switched here. */
  app.post("/reset", async () => {
    // Copies into the existing object, since route groups take hold of `state` when they are
    // registered. A new object on `app` would leave them with the old one.
    Object.assign(state, createState())
    return {}
  })

  app.post<{ Body: Omit<StagedReply, "times"> & { times?: number } }>(
    "/replies",
    { schema: { body: stagedReply } },
    async ({ body }) => {
      // The default comes first so that a given `times` replaces it: a body without it gets 1, and
      // `times: 3` stays 3.
      state.stagedReplies.push({ times: 1, ...body })
      return {}
    },
  )
  app.delete("/replies", async () => {
    state.stagedReplies = []
    return {}
  })

  app.get("/requests", async () => state.requests)
  app.delete("/requests", async () => {
    state.requests = []
    return {}
  })

  app.get("/mails", async () => state.mails)

  app.get("/flags", async () => state.featureFlags)
  // Flags that the body leaves out keep their value, and the reply holds the whole set.
  app.patch<{ Body: Partial<FeatureFlags> }>(
    "/flags",
    { schema: { body: partial(Object.fromEntries(featureFlags.map((name) => [name, flag]))) } },
    async ({ body }) => Object.assign(state.featureFlags, body),
  )

  /** The lowest build that may still run. */
  app.patch<{ Body: { buildNumber: number } }>(
    "/build-number",
    { schema: { body: object({ buildNumber: wholeNumber(0, 2 ** 31) }) } },
    async ({ body: { buildNumber } }) => {
      state.buildNumber = buildNumber
      return { buildNumber }
    },
  )

  app.patch<{ Params: { email: string }; Body: UserChanges }>(
    "/users/:email",
    { schema: { params: object({ email: anyText }), body: userChanges } },
    async ({ params, body: { verified, ...changes } }) => {
      const user = userByEmail(state.identityUsers, params.email)
      if (!user) throw notFound("User")
      // Compares with undefined because `false` is a valid wish: it makes the address unconfirmed
      // again.
      if (verified !== undefined) user.emailVerified = verified
      Object.assign(user, changes)
      const { uid, email, emailVerified, disabled, tokenSeconds } = user
      return { uid, email, verified: emailVerified, disabled, tokenSeconds }
    },
  )
}
