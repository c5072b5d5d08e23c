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
  jest.resetAllMocks()
  identity.currentUser.mockReturnValue(ada)
})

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

test("an address that was verified elsewhere counts", async () => {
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
  expect(jest.mocked(crashReporter.reportError).mock.calls).toEqual([
    [new Error("offline")],
    [new Error("No current user")],
  ])

  await new AuthSvc().reauthenticateUser("ada@kivo.test", "hush")
  expect(identity.reauthenticate).not.toHaveBeenCalled()
  await expect(getUserToken()).rejects.toThrow("No current user")
})
