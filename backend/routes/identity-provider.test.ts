/** @jest-environment node */
// First, since firebase keeps the fetch that it finds when it loads.
import "../useNodeFetch"

import type { FirebaseApp } from "firebase/app"
import { deleteApp, initializeApp } from "firebase/app"
import type { Auth } from "firebase/auth"
import {
  applyActionCode,
  confirmPasswordReset,
  connectAuthEmulator,
  createUserWithEmailAndPassword,
  EmailAuthProvider,
  getAuth,
  reauthenticateWithCredential,
  reload,
  sendEmailVerification,
  sendPasswordResetEmail,
  signInWithCustomToken,
  signInWithEmailAndPassword,
  signOut,
} from "firebase/auth"

import { useTestClient } from "../useTestClient"

const backend = useTestClient()
let app: FirebaseApp
let auth: Auth

// The reset undoes what an earlier test did to users and mails. The client has to be pointed at
// the backend before its first request, so that happens here, ahead of any sign-in.
beforeEach(async () => {
  await backend.call("POST", "/control/reset")
  app = initializeApp({ apiKey: "local", projectId: "kivo-local" }, "test")
  auth = getAuth(app)
  connectAuthEmulator(auth, backend.url, { disableWarnings: true })
})
// Without this, the next `initializeApp` would hand back the same app under the name "test",
// together with its signed-in user.
afterEach(() => deleteApp(app))

/**
 * Relies on new mails being added at the end of the list.
 */
const latestMail = async () => (await backend.call("GET", "/control/mails")).body.at(-1)

test("the real client signs in, and the API takes its token", async () => {
  const { user } = await signInWithEmailAndPassword(auth, "ada@kivo.test", "kivo-sample")
  expect(user).toMatchObject({ uid: "user-ada", email: "ada@kivo.test", emailVerified: true })

  const { token, expirationTime } = await user.getIdTokenResult()
  // A token is expected to last an hour. The lower bound of 58 leaves two minutes for a slow run.
  const minutesLeft = (Date.parse(expirationTime) - Date.now()) / 60_000
  expect(minutesLeft).toBeGreaterThan(58)
  expect(minutesLeft).toBeLessThanOrEqual(60)
  const headers = { authorization: `Bearer ${token}` }
  expect((await backend.call("GET", "/student-app/v4/account", undefined, headers)).body.userKey).toBe(
    user.uid,
  )

  // The custom token is fetched while the ID token is at hand, then used after signing out, so it
  // has to work without a session.
  const custom = (await backend.call("GET", "/auth/v1/token", undefined, headers)).body.token
  await signOut(auth)
  expect((await signInWithCustomToken(auth, custom)).user.uid).toBe("user-ada")
})

test("an expired token is refused, and its refresh works until the password changes", async () => {
  // Has to come before the sign-in, which makes the token with the lifetime that the user has by
  // then.
  await backend.call("PATCH", "/control/users/ada@kivo.test", { tokenSeconds: 1 })
  const { user } = await signInWithEmailAndPassword(auth, "ada@kivo.test", "kivo-sample")
  const old = { authorization: `Bearer ${await user.getIdToken()}` }
  // 1100 ms is just longer than the token's one second.
  await new Promise((resolve) => setTimeout(resolve, 1100))
  expect((await backend.call("GET", "/student-app/v4/account", undefined, old)).status).toBe(401)

  // Back to an hour before the refresh, or the fresh token could run out before it is used.
  await backend.call("PATCH", "/control/users/ada@kivo.test", { tokenSeconds: 3600 })
  // `true` makes the client ask for a new token even if it still holds a usable one.
  const fresh = { authorization: `Bearer ${await user.getIdToken(true)}` }
  expect((await backend.call("GET", "/student-app/v4/account", undefined, fresh)).status).toBe(200)

  await sendPasswordResetEmail(auth, "ada@kivo.test")
  await confirmPasswordReset(auth, (await latestMail()).code, "another password")
  // The backend answers `TOKEN_EXPIRED` to the old refresh token, which the client turns into this
  // code.
  await expect(user.getIdToken(true)).rejects.toMatchObject({ code: "auth/user-token-expired" })
  await signInWithEmailAndPassword(auth, "ada@kivo.test", "another password")
})

test("a new user confirms the address", async () => {
  const { user } = await createUserWithEmailAndPassword(auth, "new@kivo.test", "long enough")
  expect(user.emailVerified).toBe(false)
  await sendEmailVerification(user)
  await applyActionCode(auth, (await latestMail()).code)
  // The code changes the user on the backend; the client's copy still says false until it is
  // reloaded.
  await reload(user)
  expect(user.emailVerified).toBe(true)
  await reauthenticateWithCredential(user, EmailAuthProvider.credential("new@kivo.test", "long enough"))
})

// The client makes these codes from the backend's `INVALID_PASSWORD`, `EMAIL_NOT_FOUND` and
// `INVALID_EMAIL`.
test.each([
  ["ada@kivo.test", "wrong", "auth/wrong-password"],
  ["nobody@kivo.test", "kivo-sample", "auth/user-not-found"],
  ["ada", "kivo-sample", "auth/invalid-email"],
])("signing in as %s with %s fails with %s", async (email, password, code) => {
  await expect(signInWithEmailAndPassword(auth, email, password)).rejects.toMatchObject({ code })
})
