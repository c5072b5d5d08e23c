import type { IdentityUser } from "./IdentityUser"
import { userByUid } from "./IdentityUser"

/*
 * Tokens carry no signature, like those of the identity provider's own emulator: they are worth nothing
 * outside this sample server. They hold all that they need, so a restart signs nobody out.
 */
const AUDIENCE = "kivo-local"
const ISSUER = `https://securetoken.google.com/${AUDIENCE}`

type Claims = Record<string, unknown>

const encode = (claims: Claims) => Buffer.from(JSON.stringify(claims)).toString("base64url")

const decode = (text: string): Claims | null => {
  try {
    const claims: unknown = JSON.parse(Buffer.from(text, "base64url").toString())
    return claims !== null && typeof claims === "object" ? (claims as Claims) : null
  } catch {
    return null
  }
}

const unsigned = (claims: Claims) => `${encode({ alg: "none", typ: "JWT" })}.${encode(claims)}.`
const claimsOf = (token: string) => decode(token.split(".")[1] ?? "")
const seconds = (ms: number) => Math.floor(ms / 1000)

export const makeIdToken = (user: IdentityUser) => {
  const now = seconds(Date.now())
  return unsigned({
    iss: ISSUER,
    aud: AUDIENCE,
    auth_time: seconds(user.lastLoginAt),
    user_id: user.uid,
    sub: user.uid,
    iat: now,
    exp: now + user.tokenSeconds,
    email: user.email,
    email_verified: user.emailVerified,
    firebase: { identities: { email: [user.email] }, sign_in_provider: "password" },
  })
}

/** The user of a token that is still good. */
export const readIdToken = (users: IdentityUser[], token: unknown) => {
  const claims = typeof token === "string" ? claimsOf(token) : null
  if (!claims || claims.iss !== ISSUER || Number(claims.exp) * 1000 <= Date.now()) return undefined
  const user = userByUid(users, claims.sub)
  return user?.disabled ? undefined : user
}

export const makeRefreshToken = (user: IdentityUser) => encode({ uid: user.uid, issuedAt: Date.now() })

export const readRefreshToken = (users: IdentityUser[], token: unknown) => {
  const claims = typeof token === "string" ? decode(token) : null
  const user = claims && userByUid(users, claims.uid)
  return user && Number(claims.issuedAt) >= user.tokensValidSince ? user : undefined
}

/** Signs its holder in, for instance in the student portal. */
export const makeCustomToken = (user: IdentityUser) =>
  unsigned({ iss: "kivo-auth-server", uid: user.uid, exp: seconds(Date.now()) + 3600 })

export const readCustomToken = (users: IdentityUser[], token: unknown) => {
  const claims = typeof token === "string" ? claimsOf(token) : null
  if (claims?.iss !== "kivo-auth-server" || Number(claims.exp) * 1000 <= Date.now()) return undefined
  return userByUid(users, claims.uid)
}
