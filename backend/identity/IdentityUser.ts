/** A user at the identity provider. The app's own record of the same person is the account. */
export type IdentityUser = {
  uid: string
  email: string
  password: string
  emailVerified: boolean
  disabled: boolean
  createdAt: number
  lastLoginAt: number
  /** Refresh tokens from before this moment no longer work. */
  tokensValidSince: number
  /** How long an ID token lasts. */
  tokenSeconds: number
}

export const newIdentityUser = (
  user: Pick<IdentityUser, "uid" | "email" | "password"> & Partial<IdentityUser>,
): IdentityUser => ({
  emailVerified: false,
  disabled: false,
  createdAt: Date.now(),
  lastLoginAt: Date.now(),
  tokensValidSince: 0,
  tokenSeconds: 3600,
  ...user,
})

export const userByEmail = (users: IdentityUser[], email: unknown) =>
  typeof email === "string"
    ? users.find((user) => user.email.toLowerCase() === email.trim().toLowerCase())
    : undefined

export const userByUid = (users: IdentityUser[], uid: unknown) => users.find((user) => user.uid === uid)
