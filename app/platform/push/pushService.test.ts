/*
 * Checks that a token is read only after the old one's deletion, and that a failed deletion is
 * tried again first. The mocked deletion ends when a test calls `mockEnd`, so each test sets the
 * order of events.
 */
import { pushService } from "./pushService"

/**
 * Jest lifts `jest.mock` above these lines and lets its factory use outside variables only if
 * their names begin with "mock".
 */
let mockToken = "old"
let mockEnd: { succeed(): void; fail(): void }
jest.mock("@react-native-firebase/messaging", () => ({
  getMessaging: () => ({}),
  getToken: async () => mockToken,
  deleteToken: () =>
    new Promise<void>((resolve, reject) => {
      mockEnd = { succeed: resolve, fail: () => reject(new Error("offline")) }
    }),
}))

/**
 * Lets the waiting promise callbacks run, so that the deletion has begun and `mockEnd` belongs to
 * it.
 */
const nextTurn = () => new Promise(setImmediate)

beforeEach(() => {
  mockToken = "old"
})

test("a student who signs in during the deletion of the last one's token gets a new one", async () => {
  const deletion = pushService.deleteToken()
  const token = pushService.getFCMToken()
  await nextTurn()
  mockToken = "new"
  mockEnd.succeed()
  await deletion
  expect(await token).toBe("new")
})

test("a token that couldn't be deleted goes before the next student gets one", async () => {
  const deletion = pushService.deleteToken().catch(() => undefined)
  await nextTurn()
  mockEnd.fail()
  await deletion

  // Asking for a token starts a second deletion. Its failure reaches the caller, and the next
  // request tries a third.
  const refused = pushService.getFCMToken()
  await nextTurn()
  mockEnd.fail()
  await expect(refused).rejects.toThrow("offline")

  const token = pushService.getFCMToken()
  await nextTurn()
  mockToken = "new"
  mockEnd.succeed()
  expect(await token).toBe("new")
})
