export const AuthStatus = {
  /** The identity provider has not answered yet. */
  Pending: "PENDING",
  Unauthenticated: "UNAUTHENTICATED",
  /** Signed in with an e-mail address that is still to be verified. */
  VerificationPending: "VERIFICATION_PENDING",
  Authenticated: "AUTHENTICATED",
} as const

export type AuthStatus = (typeof AuthStatus)[keyof typeof AuthStatus]
