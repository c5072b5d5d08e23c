import { pushService } from "./pushService"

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

test.each([
  ["succeed", "new"],
  ["fail", "old"],
] as const)(
  "a student who signs in during a deletion that will %s gets the %s token",
  async (end, expected) => {
    mockToken = "old"
    const deletion = pushService.deleteToken().catch(() => undefined)
    const token = pushService.getFCMToken()
    await new Promise(setImmediate)

    if (end === "succeed") mockToken = "new"
    mockEnd[end]()
    await deletion
    expect(await token).toBe(expected)
  },
)
