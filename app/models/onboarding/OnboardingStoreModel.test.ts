/** @jest-environment node */
import { waitFor } from "@testing-library/react-native"

import { crashReporter } from "@/platform/crashReporter/crashReporter"
import { identityProvider } from "@/platform/identity/identityProvider"

import { setUpBackendStores } from "../helpers/setUpBackendStores"
import type { RootStore } from "../root-store/RootStore"
import { logActions } from "../root-store/actionLog"

// Jest lifts this call above the imports, so the fixture has to be required inside the factory.
// Whatever imports the identity provider then shares it, and the check on currentUser below sees
// the user that the stores signed in.
jest.mock("@/platform/identity/identityProvider", () =>
  jest.requireActual("@/platform/identity/identityProvider.fixture"),
)

const USERS = "/student-app/v3/users"
const LOG_IN = "/identitytoolkit.googleapis.com/v1/accounts:signInWithPassword"

/**
 * The last of orgNodeKeys is the node that the user is placed in, and just the subject areas set
 * to true are sent: the request checked below has norrskens-universitet and law, but no music.
 */
const form = {
  email: "tove@kivo.test",
  firstName: "Tove",
  lastName: "Ek",
  language: "sv" as const,
  password: "correct horse",
  orgNodeKeys: ["-KouqULtbLirwuD5cBYD", "norrskens-universitet"],
  semester: 1,
  studyLevel: "bachelor" as const,
  subjectAreas: { law: true, music: false },
}

const backend = setUpBackendStores()

test("two quick presses create one user, who gets one mail, and whose password is written nowhere", async () => {
  const breadcrumbs = jest.spyOn(crashReporter, "breadcrumb")
  const { onboardingStore, authService } = logged(backend.createStores())
  // Not awaited, so that the status is still pending when the reset and the second press follow.
  const first = onboardingStore.signup(form)
  // As the way back to the page before does.
  onboardingStore.resetCreateUserStatus()
  // The reset leaves a pending status alone. Had it gone back to idle, this call would post a
  // second user; as it is, signup finds the status pending and returns.
  await Promise.all([first, onboardingStore.signup(form)])

  expect([onboardingStore.status, authService.verifyEmailStatus]).toEqual(["done", "done"])
  const requests = await backend.control.requests()
  const [user, ...others] = requests.filter(({ path }) => path === USERS)
  expect(others).toEqual([])
  // There is no account yet when the user is created, so the request goes out without a token.
  expect(user?.headers.authorization).toBeUndefined()
  expect(user?.body).toMatchObject({ orgNodeKey: "norrskens-universitet", subjectAreaKeys: ["law"] })
  const mails = requests.filter(({ path }) => path === "/auth/v1/verify-email-address")
  expect(mails.map(({ body }) => body)).toEqual([
    {
      email: "tove@kivo.test",
      provider: "password",
      redirectUrl: `${__ENV__.DYNAMIC_LINKS_ROOT_URL}?page=home`,
      requireStudentEmailDomain: false,
    },
  ])
  // Shows first that the sign-up was logged at all, as the check for the missing password would
  // also pass on an empty log.
  expect(JSON.stringify(breadcrumbs.mock.calls)).toContain("Create new user")
  expect(JSON.stringify(breadcrumbs.mock.calls)).not.toContain(form.password)
})

/**
 * Switches the action log on as well, so that the check on the password covers what that log
 * writes and not just the store's own lines.
 */
const logged = (rootStore: RootStore) => {
  logActions(rootStore)
  return rootStore
}

// After the name come the change to the form, the reply forced on a POST (null lets the backend
// judge the form itself), and the text. In the last row the user has been created before the
// sign-in fails, so the text asks for a sign-in and not for another sign-up.
test.each([
  ["an address in use", { email: "ada@kivo.test" }, null, "error.authentication.email-already-in-use"],
  ["an address that is none", { email: "tove" }, null, "error.authentication.invalid-email"],
  ["a server in trouble", {}, { path: USERS, status: 500 }, "error.generic"],
  ["a lost connection", {}, { path: USERS, drop: true }, "error.generic"],
  [
    "a sign-in that fails afterwards",
    {},
    { path: LOG_IN, status: 400 },
    "error.authentication.requires-recent-login",
  ],
])("a sign-up with %s says so, and is sent once", async (_, change, reply, text) => {
  if (reply) await backend.control.replyWith({ method: "POST", ...reply })
  const { onboardingStore } = backend.createStores()
  await onboardingStore.signup({ ...form, ...change })

  expect(onboardingStore).toMatchObject({ status: "error", errorTx: text })
  // A failed request isn't repeated, since the first one may have created the user.
  expect(await backend.control.requests(USERS)).toHaveLength(1)
  onboardingStore.resetCreateUserStatus()
  expect(onboardingStore.errorTx).toBeUndefined()
})

test("a sign-up whose answer gets lost goes on with the user that was created", async () => {
  // The backend creates the user but its answer never arrives. The store then tries to sign in,
  // and its success shows that the user exists.
  await backend.control.replyWith({ method: "POST", path: USERS, lose: true })
  const { authService, onboardingStore } = backend.createStores()
  await onboardingStore.signup(form)
  expect([onboardingStore.status, authService.verifyEmailStatus]).toEqual(["done", "done"])
})

test("a sign-up takes over from somebody who is still signed in, and gets its mail", async () => {
  const { authService, onboardingStore } = await backend.signIn("nils@kivo.test")
  const { authSvc } = authService.env
  // Bound before the spy takes the method's place, so that the mock reaches the real sign-in and
  // not itself.
  const signIn = authSvc.signIn.bind(authSvc)
  // The identity provider's listener is told before whoever asked.
  const told = jest.spyOn(authSvc, "signIn").mockImplementation(async (credentials) => {
    const user = await signIn(credentials)
    // The change of user happens before signup gets its answer. The mail must go out all the same,
    // even if the store that asked has been replaced by then.
    authService.setUser(user)
    return user
  })
  await onboardingStore.signup(form)
  told.mockRestore()

  // Asks the backend for the mail, because the status of a replaced store would tell nothing.
  await waitFor(async () => expect(await backend.control.mails()).toMatchObject([{ to: form.email }]))
  expect(authService.verificationPending).toBe(true)
})

// Each row names the request to wait for and the delays of the replies. In the middle row the user
// is created after 200 ms, while the other sign-in takes 400, so signup finds it pending and
// stops. The 800 is for a second sign-in: if signup sent one, it would end last and change the
// current user.
test.each([
  ["has signed in to another account", USERS, [[USERS, 400]]],
  [
    "is about to sign in to another account",
    USERS,
    [
      [USERS, 200],
      [LOG_IN, 400],
      [LOG_IN, 800],
    ],
  ],
  ["signs in to another account just before it ends", LOG_IN, [[LOG_IN, 400]]],
] as const)("a slow sign-up leaves a student alone who %s", async (_, slowPath, replies) => {
  for (const [path, delayMs] of replies) await backend.control.replyWith({ method: "POST", path, delayMs })
  const { authService, onboardingStore } = backend.createStores()
  const signUp = onboardingStore.signup(form)
  // The other sign-in starts once the slow request has arrived, which settles the order without a
  // guess at times.
  await waitFor(async () => expect(await backend.control.requests(slowPath)).toHaveLength(1))
  await authService.signIn({ email: "ada@kivo.test", password: "kivo-sample" })
  await signUp
  expect(identityProvider.currentUser()?.email).toBe("ada@kivo.test")
})

test("new students find their way down the tree, signed out", async () => {
  const { rootNode, onboardingStore } = backend.createStores()
  await rootNode.getChildren()
  // Looks among the children of the node selected last, so the calls have to follow the tree level
  // by level. Each one loads the next level before it reads the flags.
  const choose = async (name: string) => {
    const node = onboardingStore.selectedZyrNode.childrenByName.find((child) => child.name === name)
    onboardingStore.selectZyrNode(node)
    await node?.getChildren()
    const { reachedEndNode, requiresStudentEmail, hasSelectedNonStudentZyrNode } = onboardingStore
    return { reachedEndNode, requiresStudentEmail, hasSelectedNonStudentZyrNode }
  }

  const wayOn = { reachedEndNode: false, requiresStudentEmail: false, hasSelectedNonStudentZyrNode: false }
  expect(await choose("Sweden")).toEqual(wayOn)
  expect(await choose("Talmu")).toEqual({ ...wayOn, requiresStudentEmail: true })
  // The node lies below the school, and the rule about the address is found by walking up to that
  // school.
  expect(await choose("Talmu studentkår")).toEqual({ ...wayOn, requiresStudentEmail: true })
  expect(await choose("Nationalekonomi")).toMatchObject({ reachedEndNode: true, requiresStudentEmail: true })

  // Back to the root, since Norway is looked up among its children.
  onboardingStore.selectZyrNode()
  await choose("Norway")
  expect(await choose("Not a student")).toMatchObject({
    reachedEndNode: true,
    hasSelectedNonStudentZyrNode: true,
  })
})

test.each([
  [true, "AUTHENTICATED"],
  [false, "VERIFICATION_PENDING"],
])(
  "an account with a verified address (%s) that gets the student role is %s",
  async (verified, authStatus) => {
    // Changed before the sign-in, so that the session starts with the address as the row has it.
    await backend.control.changeUser("nils@kivo.test", { verified })
    const { accountService, authService, onboardingStore, rootNode } = await backend.signIn("nils@kivo.test")
    expect(accountService.showRoleStudentOnboardingScreen).toBe(true)
    await rootNode.getChildren()
    // Brings the second node of the form into the tree. The account refers to it by key, and its
    // name is read at the end.
    await rootNode.descendantByKey(form.orgNodeKeys[0])?.getChildren()

    // The second call finds the status pending and returns without a request.
    await Promise.all([
      onboardingStore.createUserStudentAppData(form),
      onboardingStore.createUserStudentAppData(form),
    ])
    expect([onboardingStore.status, authService.authStatus]).toEqual(["done", authStatus])
    expect(accountService.account?.studentAppWorkspace?.zyrNode.name).toBe("Norrskens universitet")
  },
)
