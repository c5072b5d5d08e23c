/*
 * Checks that the provider can be used before its library has loaded, with a mock in place of
 * Firebase that has a user at once.
 */
import { identityProvider } from "./identityProvider"

const ada = { uid: "1", email: "ada@kivo.test", emailVerified: true }

jest.mock("./firebaseIdentity", () => ({
  startFirebaseIdentity: () => ({
    currentUser: () => ada,
    onAuthStateChanged: (listener: (user: typeof ada) => void) => {
      listener(ada)
      return () => {}
    },
    refreshIdToken: async () => "new token",
  }),
}))

test("calls and listeners wait for the library to load", async () => {
  const listener = jest.fn()
  const formerListener = jest.fn()
  identityProvider.onAuthStateChanged(listener)
  // Stopped while nothing has loaded yet, so this listener must never be attached.
  identityProvider.onAuthStateChanged(formerListener)()
  expect(identityProvider.currentUser()).toBeNull()

  // Both subscriptions began waiting for the same load earlier, so they are dealt with once this
  // call has its answer.
  expect(await identityProvider.refreshIdToken()).toBe("new token")
  expect(listener).toHaveBeenCalledWith(ada)
  expect(formerListener).not.toHaveBeenCalled()
  expect(identityProvider.currentUser()).toEqual(ada)
})
