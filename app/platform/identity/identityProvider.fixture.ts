/*
 * Signs in over plain HTTP and keeps a single session in a module variable, which the methods
 * share. Signing in takes two requests: the password gives a token, and the token gives the user.
 */
import type { IdentityProvider, IdentityUser } from "./contract"

/** For tests: the identity provider without its library, at the backend that `__ENV__` names. */

type Session = { idToken: string; user: IdentityUser }

let session: Session | null = null

const call = async (operation: string, body: object) => {
  const url = `${__ENV__.SERVER_BASE_URL}/identitytoolkit.googleapis.com/v1/accounts:${operation}`
  const headers = { "content-type": "application/json" }
  const reply = await (await fetch(url, { method: "POST", headers, body: JSON.stringify(body) })).json()
  // Failure is read from the body, not from the HTTP status. The message doubles as `code`, for
  // callers that tell errors apart by it.
  if (reply.error) throw Object.assign(new Error(reply.error.message), { code: reply.error.message })
  return reply
}

const lookUp = async (idToken: string): Promise<Session> => {
  const { users } = await call("lookup", { idToken })
  const { localId, email, emailVerified } = users[0]
  return { idToken, user: { uid: localId, email, emailVerified } }
}

export const identityProvider: Partial<IdentityProvider> = {
  currentUser: () => session?.user ?? null,
  signIn: async (email, password) => {
    const { idToken } = await call("signInWithPassword", { email, password })
    session = await lookUp(idToken)
    return session.user
  },
  signOut: async () => {
    session = null
  },
  reload: async () => {
    const reloaded = session
    // Changes the user object in place, so whoever holds it sees the news. A sign-out during the
    // request stays in force, as `session` isn't set here.
    if (reloaded) Object.assign(reloaded.user, (await lookUp(reloaded.idToken)).user)
  },
  idTokenResult: async () => ({
    token: session?.idToken ?? "",
    expirationTime: new Date(Date.now() + 3_600_000).toISOString(),
  }),
}
