/** @jest-environment node */
import { careerFilterForm } from "../career-filter/careerFilterForm.fixture"
import { setUpBackendStores } from "../helpers/setUpBackendStores"
import type { RootStore } from "../root-store/RootStore"

// The sign-ins below go through the fixture, which this replacement puts in place before the
// stores are loaded.
jest.mock("@/platform/identity/identityProvider", () =>
  jest.requireActual("@/platform/identity/identityProvider.fixture"),
)

const FOLLOW = "/student-app/v3/departments/follow"
const COMPANIES = "/student-app/v4/companies/by-filter"
const MAIL = "/auth/v1/verify-email-address"

const backend = setUpBackendStores()

/** As the app does once the identity provider reports that nobody is signed in. */
const signOut = async ({ authService, signOutReset }: RootStore) => {
  // The reset has to come second: signOut still needs the user and their unsent changes, which
  // signOutReset forgets.
  await authService.signOut()
  signOutReset()
}

test("a student who unfollows while the follow is out, and signs out, doesn't follow", async () => {
  const rootStore = await backend.signIn("ada@kivo.test")
  const { departmentStore } = rootStore
  await departmentStore.getDepartment("fyris-robotik")
  const robotics = departmentStore.departmentByKey("fyris-robotik")

  // The delay keeps the follow unanswered while the second toggle comes in, yet stays well below
  // the 3 s that a sign-out waits.
  await backend.control.replyWith({ method: "POST", path: FOLLOW, delayMs: 300 })
  void robotics?.toggleFollowing()
  void robotics?.toggleFollowing()
  await signOut(rootStore)
  const requests = await backend.control.requests(FOLLOW)
  // The order matters: a DELETE that overtook the POST would leave the student following.
  expect(requests.map(({ method }) => method)).toEqual(["POST", "DELETE"])
})

test("a career filter that waits for the one before reaches the server before a sign-out", async () => {
  const rootStore = await backend.signIn("ada@kivo.test")
  const { careerFilter, companyStore, jobStore } = rootStore
  await careerFilter.getFilter()
  // Holds up the first filter, so that the second one is still waiting when the sign-out begins.
  await backend.control.replyWith({ method: "POST", path: COMPANIES, delayMs: 300 })
  careerFilter.setFilter(careerFilterForm({ workModels: { onsite: true, hybrid: false, remote: false } }))
  void companyStore.updateFilter()
  careerFilter.setFilter(careerFilterForm({ workModels: { onsite: false, hybrid: false, remote: true } }))
  void jobStore.updateFilter()
  await signOut(rootStore)

  // The sign-out has emptied the stores, so "remote" can only come from what the server saved.
  await rootStore.authService.signIn({ email: "ada@kivo.test", password: "kivo-sample" })
  await rootStore.careerFilter.getFilter()
  expect(rootStore.careerFilter.workModels).toEqual(["remote"])
})

// With 0 ms the mail has succeeded before the sign-out, and the reset must erase that. With 300 ms
// its answer may come later, and must then be dropped.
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
    // Without this wait the late answer could arrive after the check below, which would then prove
    // nothing.
    await mail
    expect(authService).toMatchObject({
      verifyStudentEmailStatus: "idle",
      awaitingStudentVerification: false,
    })
  },
)
