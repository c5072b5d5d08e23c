/** @jest-environment node */
import { setUpBackendStores } from "../helpers/setUpBackendStores"

// Jest hoists this call above the imports, so the stores already load the fixture in place of the
// real provider.
jest.mock("@/platform/identity/identityProvider", () =>
  jest.requireActual("@/platform/identity/identityProvider.fixture"),
)

const backend = setUpBackendStores()

const GENERIC = "Something went wrong.\nPlease try again!"

// The first two rows are refused by the backend with different codes, which
// transformResetPasswordError maps to different texts.
test.each([
  ["nobody", "error", "The provided email is invalid"],
  ["nobody@kivo.test", "error", "A user with the provided email does not exist"],
  ["ada@kivo.test", "done", undefined],
])("a reset mail for %s ends as %s", async (email, status, text) => {
  const { authService } = backend.createStores()
  await authService.sendResetPasswordEmail(email)
  expect(authService).toMatchObject({ resetPasswordStatus: status, resetPasswordErrorMessage: text })

  // Nobody is signed in during a reset, so the request must carry no authorization header.
  const [request] = await backend.control.requests("/auth/v1/reset-password")
  expect(request?.headers.authorization).toBeUndefined()
  expect(request?.body).toEqual({ email, redirectUrl: `${__ENV__.DYNAMIC_LINKS_ROOT_URL}?page=landingPage` })

  authService.resetResetPasswordStatus()
  expect(authService).toMatchObject({ resetPasswordStatus: "idle", resetPasswordErrorMessage: undefined })
})

test("an address is verified by the mail's link, and what went wrong before that is told", async () => {
  const { authService } = await backend.signIn("uma@kivo.test")
  await authService.checkVerification()
  expect(authService.verifyEmailErrorMessage).toMatch("Your email has not been verified.")

  const path = "/auth/v1/verify-email-address"
  // The refusal is used up by one request: the resend below gets the backend's regular answer.
  await backend.control.replyWith({
    method: "POST",
    path,
    status: 400,
    body: { error: "auth/too-many-requests" },
  })
  // Sending first clears the error of the check above, so the message now tells of the mail alone.
  await authService.sendEmailVerificationEmail()
  expect(authService.verifyEmailErrorMessage).toMatch("You have to wait")

  await authService.sendEmailVerificationEmail()
  expect(authService).toMatchObject({ verifyEmailStatus: "done", verifyEmailErrorMessage: undefined })
  // Stands in for opening the link in the mail; the store learns of it only through the next
  // check.
  await backend.control.changeUser("uma@kivo.test", { verified: true })
  await authService.checkVerification()
  expect(authService).toMatchObject({
    checkEmailVerificationStatusStatus: "idle",
    verifyEmailErrorMessage: undefined,
  })
})

// The provider is "password" for the address Ada signs in with and null for another one. The
// upper-case address is sent as typed, and the last row fails because of the forced 500, not
// because of its address.
test.each([
  ["ADA@student.example.org", null, "done", undefined],
  ["ada@kivo.test", "password", "error", "The email provided is not a valid student email"],
  ["ada@student.example.org", null, "error", GENERIC],
])("proving to be a student with %s, of the login method %p, ends as %s", async (...params) => {
  const [email, provider, status, text] = params
  const { authService } = await backend.signIn("ada@kivo.test")
  const path = "/auth/v1/verify-email-address"
  if (text === GENERIC) await backend.control.replyWith({ method: "POST", path, status: 500 })
  // The key holds "&" and "=" on purpose. Unescaped, "o&page=x" would end the key at "o" and add a
  // second page parameter, so the link has to carry o%26page%3Dx.
  await authService.verifyStudentEmail(email, { page: "offer", key: "o&page=x" })

  expect(authService).toMatchObject({
    verifyStudentEmailStatus: status,
    verifyStudentEmailErrorMessage: text,
    awaitingStudentVerification: status === "done",
  })
  const [request] = await backend.control.requests(path)
  const redirectUrl = `${__ENV__.DYNAMIC_LINKS_ROOT_URL}?page=offer&key=o%26page%3Dx`
  expect(request?.body).toEqual({ email, provider, redirectUrl, requireStudentEmailDomain: true })
})
