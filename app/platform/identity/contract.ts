import type { Unsubscribe } from "../Unsubscribe"

export type IdentityUser = { uid: string; email: string | null; emailVerified: boolean }

type UserListener = (user: IdentityUser | null) => void

/** Keeps e-mail and password accounts. Its errors carry a `code` such as "auth/wrong-password". */
export type IdentityProvider = {
  /** The same object from a sign-in to its end. Null while nobody is signed in, and until the provider has looked. */
  currentUser(): IdentityUser | null
  /** Calls back with who is signed in as soon as that is known, then on each sign-in and sign-out. */
  onAuthStateChanged(listener: UserListener): Unsubscribe
  /** As `onAuthStateChanged`, and whenever the user's token or profile changes. */
  onUserChanged(listener: UserListener): Unsubscribe
  signIn(email: string, password: string): Promise<IdentityUser>
  signInWithCustomToken(token: string): Promise<IdentityUser>
  signOut(): Promise<void>
  /** Reads the user again from the provider. */
  reload(): Promise<void>
  reauthenticate(email: string, password: string): Promise<void>
  idTokenResult(): Promise<{ token: string; expirationTime: string }>
  /** Gets a new token, however long the present one still holds. */
  refreshIdToken(): Promise<string>
}
