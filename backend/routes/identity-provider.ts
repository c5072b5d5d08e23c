/*
 * Plays the part of Firebase Authentication for a local client: signing up and in, changing and
 * deleting users, mailed codes and token refresh. The routes work on `state.identityUsers` and
 * `state.mails`. Signing up, in or updating a user ends in `signIn`, which hands out a new pair of
 * tokens. A mailed code starts in `sendOobCode` and is used up by `update` or `resetPassword`,
 * depending on its kind. Failures are thrown as `IdentityError`, and the error handler gives them
 * the shape that the client reads.
 */
import { randomUUID } from "node:crypto"

import type { FastifyInstance } from "fastify"

import type { IdentityUser } from "../identity/IdentityUser"
import { newIdentityUser, userByEmail } from "../identity/IdentityUser"
import { confirmAddress, mailByCode, sendMail, setPassword } from "../identity/mails"
import {
  makeIdToken,
  makeRefreshToken,
  readCustomToken,
  readIdToken,
  readRefreshToken,
} from "../identity/tokens"
import { isEmail } from "../server/isEmail"

type Body = Record<string, unknown>

/** The identity provider's own way to fail: the message is the code. */
class IdentityError extends Error {
  /**
   * Read by the error handler below; without it a refused request would count as a 500 and be
   * logged.
   */
  statusCode = 400
}

/**
 * Refuses disabled users here, so that holds for each way of signing in. The time of the last
 * login changes after the checks, so a refused attempt leaves it alone.
 */
const signIn = (user: IdentityUser | undefined) => {
  if (!user) throw new IdentityError("USER_NOT_FOUND")
  if (user.disabled) throw new IdentityError("USER_DISABLED")
  user.lastLoginAt = Date.now()
  return {
    localId: user.uid,
    email: user.email,
    registered: true,
    idToken: makeIdToken(user),
    refreshToken: makeRefreshToken(user),
    expiresIn: String(user.tokenSeconds),
  }
}

/**
 * Takes an unknown value because bodies have no schema here. Five characters are too few and six
 * are enough. The client reads the part before " : " as the code and the rest as an explanation.
 */
const checkPassword = (password: unknown): string => {
  if (typeof password !== "string" || password === "") throw new IdentityError("MISSING_PASSWORD")
  if (password.length < 6) {
    throw new IdentityError("WEAK_PASSWORD : Password should be at least 6 characters")
  }
  return password
}

/**
 * Times go out as strings, the first two in milliseconds but `validSince` in whole seconds:
 * 1700000000999 becomes "1700000000". The hash is a fixed "-", so the password stays out of the
 * reply.
 */
const userRecord = (user: IdentityUser) => ({
  localId: user.uid,
  email: user.email,
  emailVerified: user.emailVerified,
  disabled: user.disabled,
  createdAt: String(user.createdAt),
  lastLoginAt: String(user.lastLoginAt),
  validSince: String(Math.floor(user.tokensValidSince / 1000)),
  passwordHash: "-",
  providerUserInfo: [
    { providerId: "password", rawId: user.email, federatedId: user.email, email: user.email },
  ],
})

/** What `firebase/auth` calls once `connectAuthEmulator` has pointed it here. */
export const identityProviderRoutes = async (app: FastifyInstance) => {
  const { state } = app
  // With an emulator set, the client puts the real host name into the path, so it is part of the
  // route.
  const accounts = "/identitytoolkit.googleapis.com/v1/accounts"

  // The client sends its ID token in the body of these calls, not in a header.
  const signedInUser = (body: Body) => {
    const user = readIdToken(state.identityUsers, body.idToken)
    if (!user) throw new IdentityError("INVALID_ID_TOKEN")
    return user
  }

  // Errors without a status count as 500 and are logged; the others are ordinary refusals and go
  // out quietly.
  app.setErrorHandler<Error & { statusCode?: number }>((error, _request, reply) => {
    const code = error.statusCode ?? 500
    if (code >= 500) console.error(error)
    return reply.code(code).send({ error: { code, message: error.message, errors: [] } })
  })

  // The double colon is Fastify's way to write a plain colon, so the path ends in
  // `accounts:signInWithPassword`. A single one would start a parameter.
  app.post<{ Body: Body }>(`${accounts}::signInWithPassword`, async ({ body }) => {
    if (!isEmail(body.email)) throw new IdentityError("INVALID_EMAIL")
    const user = userByEmail(state.identityUsers, body.email)
    if (!user) throw new IdentityError("EMAIL_NOT_FOUND")
    // Checked before `signIn` looks at `disabled`, so a wrong password on a disabled account is
    // answered as a wrong password.
    if (user.password !== body.password) throw new IdentityError("INVALID_PASSWORD")
    return signIn(user)
  })

  app.post<{ Body: Body }>(`${accounts}::signUp`, async ({ body }) => {
    if (!isEmail(body.email)) throw new IdentityError("INVALID_EMAIL")
    if (userByEmail(state.identityUsers, body.email)) throw new IdentityError("EMAIL_EXISTS")
    const password = checkPassword(body.password)
    const user = newIdentityUser({ uid: randomUUID(), email: body.email.trim().toLowerCase(), password })
    state.identityUsers.push(user)
    return signIn(user)
  })

  app.post<{ Body: Body }>(`${accounts}::signInWithCustomToken`, async ({ body }) => {
    const user = readCustomToken(state.identityUsers, body.token)
    if (!user) throw new IdentityError("INVALID_CUSTOM_TOKEN")
    return signIn(user)
  })

  app.post<{ Body: Body }>(`${accounts}::lookup`, async ({ body }) => ({
    users: [userRecord(signedInUser(body))],
  }))

  app.post<{ Body: Body }>(`${accounts}::update`, async ({ body }) => {
    // A mailed code stands in for the ID token here, since its link may be opened where nobody is
    // signed in. A code for a password reset is refused.
    if (body.oobCode !== undefined) {
      const mail = mailByCode(state, body.oobCode)
      if (!mail || mail.kind === "reset-password") throw new IdentityError("INVALID_OOB_CODE")
      confirmAddress(state, mail)
      return { email: mail.to, emailVerified: true }
    }
    const user = signedInUser(body)
    if (body.email !== undefined) {
      if (!isEmail(body.email)) throw new IdentityError("INVALID_EMAIL")
      const holder = userByEmail(state.identityUsers, body.email)
      // Users may send their own address again; it clashes when somebody else holds it.
      if (holder && holder !== user) throw new IdentityError("EMAIL_EXISTS")
      Object.assign(user, { email: body.email.trim().toLowerCase(), emailVerified: false })
    }
    if (body.password !== undefined) setPassword(state, user.uid, checkPassword(body.password))
    // Comes after `setPassword`, because a new password ends the earlier tokens and the client
    // needs a pair that still works.
    return { ...userRecord(user), ...signIn(user) }
  })

  app.post<{ Body: Body }>(`${accounts}::delete`, async ({ body }) => {
    // `signedInUser` throws on a bad token before anything is removed. An index of -1 would take
    // away the last user.
    state.identityUsers.splice(state.identityUsers.indexOf(signedInUser(body)), 1)
    return {}
  })

  app.post<{ Body: Body }>(`${accounts}::sendOobCode`, async ({ body }) => {
    const redirectUrl = typeof body.continueUrl === "string" ? body.continueUrl : null
    // A reset is asked for by address alone, as the user can't sign in. Confirming an address
    // needs the ID token.
    if (body.requestType === "PASSWORD_RESET") {
      const user = userByEmail(state.identityUsers, body.email)
      if (!user) throw new IdentityError("EMAIL_NOT_FOUND")
      sendMail(state, { kind: "reset-password", to: user.email, uid: user.uid, redirectUrl })
      return { email: user.email }
    }
    if (body.requestType !== "VERIFY_EMAIL") throw new IdentityError("INVALID_REQ_TYPE")
    const user = signedInUser(body)
    sendMail(state, { kind: "verify-email", to: user.email, uid: user.uid, redirectUrl })
    return { email: user.email }
  })

  app.post<{ Body: Body }>(`${accounts}::resetPassword`, async ({ body }) => {
    const mail = mailByCode(state, body.oobCode)
    if (!mail) throw new IdentityError("INVALID_OOB_CODE")
    const requestType = mail.kind === "reset-password" ? "PASSWORD_RESET" : "VERIFY_EMAIL"
    // Without a new password this just tells what the code is for, and the code stays usable.
    if (body.newPassword === undefined) return { email: mail.to, requestType }
    if (mail.kind !== "reset-password") throw new IdentityError("INVALID_OOB_CODE")

    setPassword(state, mail.uid, checkPassword(body.newPassword))
    // Removed after the password was accepted: a code works once, but one that is too short leaves
    // it for another try.
    state.mails.splice(state.mails.indexOf(mail), 1)
    return { email: mail.to, requestType }
  })

  app.post<{ Body: Body }>("/securetoken.googleapis.com/v1/token", async ({ body }) => {
    if (body.grant_type !== "refresh_token") throw new IdentityError("INVALID_GRANT_TYPE")
    const user = readRefreshToken(state.identityUsers, body.refresh_token)
    if (!user) throw new IdentityError("TOKEN_EXPIRED")
    if (user.disabled) throw new IdentityError("USER_DISABLED")
    const idToken = makeIdToken(user)
    return {
      access_token: idToken,
      id_token: idToken,
      refresh_token: makeRefreshToken(user),
      expires_in: String(user.tokenSeconds),
      token_type: "Bearer",
      user_id: user.uid,
    }
  })
}
