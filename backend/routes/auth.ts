/*
 * Hands out a custom token for the request's uid and has mails sent that verify a user's address,
 * verify a student address or reset a password. Each mail route makes its checks first and throws
 * a handledError when one fails, so sendMail runs last. In these errors code 0 means that the
 * address itself is unfit, and code 1 that it does not agree with the stored users or accounts.
 */
import type { FastifyInstance } from "fastify"

import { userByEmail, userByUid } from "../identity/IdentityUser"
import { sendMail } from "../identity/mails"
import { makeCustomToken } from "../identity/tokens"
import { signedInAccount } from "../server/access"
import { handledError } from "../server/ApiError"
import { isEmail } from "../server/isEmail"
import { anyText, flag, object, oneOf, orNull, text } from "../server/schemas"

type VerifyBody = {
  email: string | null
  provider: string | null
  redirectUrl: string | null
  requireStudentEmailDomain: boolean
}

/** student.fyrisvalla.test, stud.example.org, talmu.test ... */
const isStudentAddress = (email: string) => /@(.+\.)?(student|stud|edu|talmu)\./i.test(email)

/** The auth server: mails and custom tokens. Signing in itself is the identity provider's. */
export const authRoutes = async (app: FastifyInstance) => {
  const { state } = app

  app.get("/v1/token", async ({ uid }) => ({
    token: makeCustomToken(userByUid(state.identityUsers, uid)!),
  }))

  app.post<{ Body: VerifyBody }>(
    "/v1/verify-email-address",
    {
      schema: {
        body: object({
          email: orNull(anyText),
          provider: orNull(oneOf("google", "apple", "password")),
          redirectUrl: orNull(anyText),
          requireStudentEmailDomain: flag,
        }),
      },
    },
    async (request) => {
      const { email, redirectUrl, requireStudentEmailDomain } = request.body
      if (!isEmail(email)) throw handledError(0, "The email address is not valid")
      const { uid } = request

      // Without the flag the address must already belong to the caller's identity user. With it
      // the address may be new, but must look like a student one and belong to no other account.
      if (!requireStudentEmailDomain) {
        if (userByEmail(state.identityUsers, email)?.uid !== uid)
          throw handledError(1, "Not your email address")
        sendMail(state, { kind: "verify-email", to: email, uid, redirectUrl })
        return {}
      }

      const { userKey } = signedInAccount(request)
      if (!isStudentAddress(email)) throw handledError(0, "Not a student email address")
      // The caller's own account is left out, so that students can ask again for an address they
      // already have.
      const isTaken = state.accounts.some(
        (account) =>
          account.userKey !== userKey &&
          [account.email, ...(account.additionalEmails ?? [])].includes(email.toLowerCase()),
      )
      if (isTaken) throw handledError(1, "The address has verified another account")
      sendMail(state, { kind: "verify-student-email", to: email.toLowerCase(), uid, redirectUrl })
      return {}
    },
  )

  app.post<{ Body: { email: string; redirectUrl: string } }>(
    "/v1/reset-password",
    { config: { access: "open" }, schema: { body: object({ email: anyText, redirectUrl: text }) } },
    async ({ body: { email, redirectUrl } }) => {
      if (!isEmail(email)) throw handledError(0, "The email address is not valid")
      const user = userByEmail(state.identityUsers, email)
      if (!user) throw handledError(1, "No user has this email address")
      // Nobody need be signed in here, so the uid comes from the user found, and the mail goes to
      // the stored address rather than the typed one.
      sendMail(state, { kind: "reset-password", to: user.email, uid: user.uid, redirectUrl })
      return {}
    },
  )
}
