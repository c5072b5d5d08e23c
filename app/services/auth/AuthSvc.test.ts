/*
 * Checks when the token getter keeps the ID token it is given and when it renews it, and what the
 * auth service tells of the user's address. The identity provider and the crash reporter are
 * mocks, so each test sets the provider's answers. The getter remembers its last renewal in module
 * state, which `beforeEach` doesn't clear.
 */
import { crashReporter } from "@/platform/crashReporter/crashReporter"
import { identityProvider } from "@/platform/identity/identityProvider"
import { Time } from "@/utils/Time"

import { AuthSvc } from "./AuthSvc"
import { getUserToken } from "./getUserToken"

jest.mock("@/platform/crashReporter/crashReporter", () => ({ crashReporter: { reportError: jest.fn() } }))
jest.mock("@/platform/identity/identityProvider", () => ({
  identityProvider: {
    currentUser: jest.fn(),
    reload: jest.fn(),
    reauthenticate: jest.fn(),
    idTokenResult: jest.fn(),
    refreshIdToken: jest.fn(),
  },
}))

const identity = jest.mocked(identityProvider)
const ada = { uid: "ada", email: "ada@kivo.test", emailVerified: false }

beforeEach(() => {
  // Drops the implementations as well as the calls, so no answer leaks into the next test.
  jest.resetAllMocks()
  identity.currentUser.mockReturnValue(ada)
})

// The margin is two minutes: 2:01 left keeps the old token, 1:59 left or an hour past renews it.
// "old" was never recorded as a renewal, so its age can't save it.
test.each([
  [2 * Time.MINUTE + Time.SECOND, "old"],
  [2 * Time.MINUTE - Time.SECOND, "fresh"],
  [-Time.HOUR, "fresh"],
])("a token that expires in %i ms: the %s one is used", async (left, token) => {
  const expirationTime = new Date(Date.now() + left).toISOString()
  identity.idTokenResult.mockResolvedValue({ token: "old", expirationTime })
  identity.refreshIdToken.mockResolvedValue("fresh")
  expect(await getUserToken()).toBe(token)
})

test("a new token is used for its hour also where the phone's clock is ahead, until somebody sets that right", async () => {
  jest.useFakeTimers()
  // Two hours ahead, a new token with its hour to live seems to have expired an hour ago.
  const ahead = 2 * Time.HOUR
  let renewals = 0
  const issue = () => ({
    token: `token ${renewals}`,
    expirationTime: new Date(Date.now() - ahead + Time.HOUR).toISOString(),
  })
  let held = issue()
  identity.idTokenResult.mockImplementation(async () => held)
  identity.refreshIdToken.mockImplementation(async () => {
    renewals++
    held = issue()
    return held.token
  })
  const tokenAfter = (wait: number) => {
    jest.setSystemTime(Date.now() + wait)
    return getUserToken()
  }

  // "token 0" didn't come from a renewal, so its expiry decides.
  expect(await tokenAfter(0)).toBe("token 1")
  // 57 minutes old, within the limit of 60 - 2 = 58.
  expect(await tokenAfter(57 * Time.MINUTE)).toBe("token 1")
  // 59 minutes old, so over the limit.
  expect(await tokenAfter(2 * Time.MINUTE)).toBe("token 2")
  // The clock goes back two hours. The expiry now reads right, with three minutes left, so the
  // negative age doesn't matter.
  expect(await tokenAfter(-ahead + 57 * Time.MINUTE)).toBe("token 2")
  // One minute left is inside the margin, and a negative age doesn't count as new.
  expect(await tokenAfter(2 * Time.MINUTE)).toBe("token 3")
  jest.useRealTimers()
})

test("an address that was verified elsewhere counts", async () => {
  // The verified user appears only through the reload, so a user read before it would fail the
  // test.
  identity.reload.mockImplementation(async () => {
    identity.currentUser.mockReturnValue({ ...ada, emailVerified: true })
  })
  expect(await new AuthSvc().checkVerification()).toBe(true)
})

test("with nobody signed in, or a provider that fails, nothing is known of the address, and there is a report", async () => {
  identity.reload.mockRejectedValue(new Error("offline"))
  expect(await new AuthSvc().getEmail()).toBeNull()

  identity.currentUser.mockReturnValue(null)
  expect(await new AuthSvc().checkVerification()).toBeNull()
  // The second error is thrown before the reload, which would have failed with "offline" again.
  expect(jest.mocked(crashReporter.reportError).mock.calls).toEqual([
    [new Error("offline")],
    [new Error("No current user")],
  ])

  await new AuthSvc().reauthenticateUser("ada@kivo.test", "hush")
  expect(identity.reauthenticate).not.toHaveBeenCalled()
  // Unlike the service's lookups, the getter rejects when nobody is signed in.
  await expect(getUserToken()).rejects.toThrow("No current user")
})
