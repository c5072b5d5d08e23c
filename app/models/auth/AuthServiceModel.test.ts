/*
 * Runs the auth service inside a root store whose environment is faked, and checks which state
 * each answer of the identity provider or the server leaves behind. Every test builds its own
 * store through setup, then overrides single answers through the mocked authSvc or the responders.
 * The last test also drives fake timers and the openChanges shared by the module, so it has to put
 * both back in order.
 */
import { logger } from "@/utils/logger/LoggerIndex"
import { Time } from "@/utils/Time"

import { fakeEnvironment } from "../helpers/fakeEnvironment"
import { openChanges } from "../helpers/openChanges"
import { initialState } from "../root-store/initialState"
import type { RootStore } from "../root-store/RootStore"
import { RootStoreModel } from "../root-store/RootStoreModel"

const setup = () => {
  const fake = fakeEnvironment({ "post /v1/feature-flags": () => ({ status: 500 }) })
  const rootStore: RootStore = RootStoreModel.create(initialState, fake.environment)
  return { ...fake, authService: rootStore.authService, authSvc: jest.mocked(fake.environment.authSvc) }
}

const credentials = { email: "ada@kivo.test", password: "wrong" }

// The role error is listed among the expected sign-in errors, so it goes unreported although its
// text is the generic one. The internal error isn't listed and reaches logger.error.
test.each([
  ["auth/wrong-password", "error.authentication.wrong-password", 0],
  ["auth/invalid-credential", "error.authentication.wrong-password", 0],
  ["auth/unable-to-verify-user-role", "error.generic", 0],
  ["auth/internal-error", "error.generic", 1],
])(
  "a sign-in refused with %s shows its text, and is reported only when unexpected",
  async (code, tx, reports) => {
    // Calls counted in an earlier row would spoil the count, hence the clearing.
    const logError = jest.spyOn(logger, "error").mockClear()
    const { authService, authSvc } = setup()
    authSvc.signIn.mockRejectedValue(Object.assign(new Error(), { code }))

    await authService.signIn(credentials)
    // The rejection comes before setUser is reached, so authStatus keeps its initial value.
    expect(authService).toMatchObject({ errorTx: tx, signInStatus: "error", authStatus: "PENDING" })
    expect(logError).toHaveBeenCalledTimes(reports)
  },
)

test("an address counts as verified only once the identity provider says so", async () => {
  const { authService, authSvc } = setup()
  await authService.checkVerification()
  expect(authService).toMatchObject({
    authStatus: "VERIFICATION_PENDING",
    checkEmailVerificationStatusStatus: "error",
    verifyEmailError: { code: "auth/account-not-verified" },
  })

  authSvc.checkVerification.mockResolvedValue(true)
  await authService.checkVerification()
  expect(authService).toMatchObject({
    checkEmailVerificationStatusStatus: "idle",
    verifyEmailError: undefined,
  })
})

test("an address that can't be checked isn't called unverified", async () => {
  const { authService, authSvc } = setup()
  // Null is neither true nor false: the check ends as an error, but no NOT_VERIFIED_ERROR is set,
  // which leaves the generic text.
  authSvc.checkVerification.mockResolvedValue(null)
  await authService.checkVerification()
  expect(authService).toMatchObject({
    checkEmailVerificationStatusStatus: "error",
    verifyEmailErrorMessage: "Something went wrong.\nPlease try again!",
  })
})

test("failed feature flags are not asked for again until the next sign-in", async () => {
  const { authService, requests } = setup()
  // The second call finds the first one pending and returns. The later third call is stopped by
  // "done", which is set even after the 500.
  await Promise.all([authService.checkFeatureFlags(), authService.checkFeatureFlags()])
  await authService.checkFeatureFlags()
  expect(requests).toHaveLength(1)

  authService.setShouldCheckAuthenticatedFlags()
  await authService.checkFeatureFlags()
  expect(requests).toHaveLength(2)
})

test("a reply without a token is a failure", async () => {
  const { authService, responders } = setup()
  responders["get /v1/token"] = () => ({ data: {} })
  await authService.getCustomAuthToken()
  expect(authService).toMatchObject({ getCustomAuthTokenStatus: "error", customAuthToken: undefined })
})

test("a user whose address is unverified gets no further by signing in", async () => {
  const { authService, authSvc } = setup()
  // The sign-in itself succeeds, so its status returns to idle while setUser picks
  // VERIFICATION_PENDING.
  authSvc.signIn.mockResolvedValue({ uid: "uma", email: "uma@kivo.test", emailVerified: false })
  await authService.signIn(credentials)
  expect(authService).toMatchObject({ authStatus: "VERIFICATION_PENDING", signInStatus: "idle" })
})

test("a sign-out waits 3 s at most for what the student has changed, and a second press signs out nobody else", async () => {
  jest.useFakeTimers({ doNotFake: ["queueMicrotask"] })
  const { authService, authSvc } = setup()
  await authService.signIn(credentials)
  let answer = () => {}
  // This change stays unanswered, so only the time limit can end the wait.
  openChanges.add(new Promise<void>((resolve) => (answer = resolve)))

  void authService.signOut()
  await jest.advanceTimersByTimeAsync(2 * Time.SECOND)
  void authService.signOut()
  expect(authSvc.signOut).not.toHaveBeenCalled()
  await jest.advanceTimersByTimeAsync(Time.SECOND)
  expect(authSvc.signOut).toHaveBeenCalledTimes(1)

  // The first press gives up waiting at 3 s, the second, made at 2 s, at 5 s. By then userId is
  // Otto's and no longer the one it captured, so it returns early.
  authService.setUser({ uid: "otto", email: "otto@kivo.test", emailVerified: true })
  await jest.advanceTimersByTimeAsync(2 * Time.SECOND)
  expect(authSvc.signOut).toHaveBeenCalledTimes(1)
  answer()
  jest.useRealTimers()
})
