/** @jest-environment node */
import { setUpBackendStores } from "../helpers/setUpBackendStores"
import type { RootStore } from "../root-store/RootStore"

jest.mock("@/platform/identity/identityProvider", () =>
  jest.requireActual("@/platform/identity/identityProvider.fixture"),
)

const FOLLOW = "/student-app/v3/departments/follow"
const MAIL = "/auth/v1/verify-email-address"

const backend = setUpBackendStores()

/** As the app does once the identity provider reports that nobody is signed in. */
const signOut = async ({ authService, signOutReset }: RootStore) => {
  await authService.signOut()
  signOutReset()
}

test("a student who unfollows while the follow is out, and signs out, doesn't follow", async () => {
  const rootStore = await backend.signIn("ada@kivo.test")
  const { departmentStore } = rootStore
  await departmentStore.getDepartment("fyris-robotik")
  const robotics = departmentStore.departmentByKey("fyris-robotik")

  await backend.control.replyWith({ method: "POST", path: FOLLOW, delayMs: 300 })
  void robotics?.toggleFollowing()
  void robotics?.toggleFollowing()
  await signOut(rootStore)
  const requests = await backend.control.requests(FOLLOW)
  expect(requests.map(({ method }) => method)).toEqual(["POST", "DELETE"])
})

test.each([0, 300])(
  "a mail to a student address isn't told to the next student (answered after %i ms)",
  async (delayMs) => {
    const rootStore = await backend.signIn("ada@kivo.test")
    const { authService } = rootStore
    await backend.control.replyWith({ method: "POST", path: MAIL, delayMs })
    const mail = authService.verifyStudentEmail("ada@student.example.org")
    if (!delayMs) await mail

    await signOut(rootStore)
    await authService.signIn({ email: "otto@kivo.test", password: "kivo-sample" })
    await mail
    expect(authService).toMatchObject({
      verifyStudentEmailStatus: "idle",
      awaitingStudentVerification: false,
    })
  },
)
