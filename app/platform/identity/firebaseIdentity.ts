/*
 * Builds the identity provider on Firebase Auth. One auth instance is created, patched and, in
 * tests, pointed at an emulator before the returned methods can use it. Signing in hands out the
 * user from the library's result, while whatever needs somebody signed in goes through one helper
 * that waits for the kept user first.
 */
import { initializeApp } from "firebase/app"
import {
  EmailAuthProvider,
  connectAuthEmulator,
  onAuthStateChanged,
  onIdTokenChanged,
  reauthenticateWithCredential,
  signInWithCustomToken,
  signInWithEmailAndPassword,
  signOut,
} from "firebase/auth"

import { IDENTITY_OPTIONS } from "@/config/serviceKeys"

import type { IdentityProvider } from "./contract"
import { createAuth } from "./createAuth"
import { restoreAtOnce } from "./restoreAtOnce"

/** Starts the library, which then looks who has been signed in, and asks the server about them. */
export const startFirebaseIdentity = (): IdentityProvider => {
  // No await in between: the patch has to be in place before the library gets to restoring the
  // kept user.
  const auth = restoreAtOnce(createAuth(initializeApp(IDENTITY_OPTIONS)))
  if (__TEST_ENV__) connectAuthEmulator(auth, __ENV__.SERVER_BASE_URL, { disableWarnings: true })

  // Until the first state is settled, `currentUser` is null even for somebody who is still signed
  // in. Without the wait, a call made early would throw for them too.
  const signedInUser = async () => {
    await auth.authStateReady()
    if (!auth.currentUser) throw new Error("No current user")
    return auth.currentUser
  }

  return {
    currentUser: () => auth.currentUser,
    onAuthStateChanged: (listener) => onAuthStateChanged(auth, listener),
    // Unlike the listener above, this one also hears of each new token of the same user.
    onUserChanged: (listener) => onIdTokenChanged(auth, listener),
    signIn: async (email, password) => (await signInWithEmailAndPassword(auth, email, password)).user,
    signInWithCustomToken: async (token) => (await signInWithCustomToken(auth, token)).user,
    signOut: () => signOut(auth),
    reload: async () => (await signedInUser()).reload(),
    reauthenticate: async (email, password) => {
      const credential = EmailAuthProvider.credential(email, password)
      await reauthenticateWithCredential(await signedInUser(), credential)
    },
    idTokenResult: async () => (await signedInUser()).getIdTokenResult(),
    refreshIdToken: async () => (await signedInUser()).getIdToken(true),
  }
}
