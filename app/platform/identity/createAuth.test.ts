/*
 * Checks how a kept user comes back when the app starts: without waiting for the server, and not
 * at all if the record is damaged. Each test fills the storage before it creates the auth object,
 * which then finds the user there. Different API keys keep the records of the two tests apart.
 */
import AsyncStorage from "@react-native-async-storage/async-storage"
import { waitFor } from "@testing-library/react-native"
import { initializeApp } from "firebase/app"

import { Time } from "@/utils/Time"
import { withTimeLimit } from "@/utils/withTimeLimit"

import { createAuth } from "./createAuth"
import { restoreAtOnce } from "./restoreAtOnce"

/**
 * Has the shape of a stored user, with a token that holds for another hour.
 */
const ada = {
  uid: "ada",
  emailVerified: true,
  isAnonymous: false,
  providerData: [],
  stsTokenManager: { refreshToken: "refresh", accessToken: "access", expirationTime: Date.now() + 3_600_000 },
}

test("phones keep their user, and don't wait for a silent server to report them", async () => {
  // A promise that never settles plays the silent server.
  const fetch = jest.spyOn(globalThis, "fetch").mockReturnValue(new Promise(() => {}))
  await AsyncStorage.setItem("firebase:authUser:key:[DEFAULT]", JSON.stringify(ada))

  const auth = restoreAtOnce(createAuth(initializeApp({ apiKey: "key" })))
  // The library itself would give the server up after 30 seconds.
  await withTimeLimit(auth.authStateReady(), 15 * Time.SECOND)
  expect(auth.currentUser?.uid).toBe("ada")
  // The server is still asked; only the start doesn't depend on its answer.
  await waitFor(() => expect(fetch).toHaveBeenCalled())
})

test("whoever is kept with a damaged field has to sign in again", async () => {
  // The storage key holds the API key and the app's name, so both must match those given to
  // `initializeApp` below.
  await AsyncStorage.setItem("firebase:authUser:damaged:[DEFAULT]", JSON.stringify({ ...ada, uid: null }))
  const auth = restoreAtOnce(createAuth(initializeApp({ apiKey: "damaged" }, "damaged")))
  await auth.authStateReady()
  expect(auth.currentUser).toBeNull()
})
