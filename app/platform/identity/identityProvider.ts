/*
 * Stands in for the Firebase provider until that has been imported and started. Calls that return
 * a promise wait for the start, and listeners are attached after it. Only the current user is told
 * at once. Module variables keep the import and the start, so that both are shared by all callers.
 */
import { retried } from "@/utils/retried"

import type { Unsubscribe } from "../Unsubscribe"
import type { IdentityProvider } from "./contract"

let library: Promise<typeof import("./firebaseIdentity")> | undefined
/**
 * Kept beside the promise because `currentUser` has to answer without waiting.
 */
let loaded: IdentityProvider | undefined
let loading: Promise<IdentityProvider> | undefined

/** Has the library's code ready, without starting it. */
export const preloadIdentityLibrary = () => (library ??= retried(() => import("./firebaseIdentity")))

/** The library is large and the first screen doesn't wait for it: calls wait here until it has loaded. */
const provider = () =>
  (loading ??= preloadIdentityLibrary().then(
    ({ startFirebaseIdentity }) => (loaded = startFirebaseIdentity()),
  ))

/**
 * The caller can stop at once, even with nothing to stop yet: `isStopped` then keeps the listener
 * from being attached after the load. Later on, `stop` ends the real subscription.
 */
const subscribe = (start: (provider: IdentityProvider) => Unsubscribe): Unsubscribe => {
  let stop: Unsubscribe | undefined
  let isStopped = false

  void provider().then((ready) => {
    if (!isStopped) stop = start(ready)
  })

  return () => {
    isStopped = true
    stop?.()
  }
}

export const identityProvider: IdentityProvider = {
  // Null means that nobody is signed in or that the library isn't ready; callers can't tell which.
  currentUser: () => loaded?.currentUser() ?? null,
  onAuthStateChanged: (listener) => subscribe((ready) => ready.onAuthStateChanged(listener)),
  onUserChanged: (listener) => subscribe((ready) => ready.onUserChanged(listener)),
  signIn: async (email, password) => (await provider()).signIn(email, password),
  signInWithCustomToken: async (token) => (await provider()).signInWithCustomToken(token),
  signOut: async () => (await provider()).signOut(),
  reload: async () => (await provider()).reload(),
  reauthenticate: async (email, password) => (await provider()).reauthenticate(email, password),
  idTokenResult: async () => (await provider()).idTokenResult(),
  refreshIdToken: async () => (await provider()).refreshIdToken(),
}
