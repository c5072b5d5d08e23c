/*
 * Checks that a tap reported both as the launch message and as an opened notification reaches the
 * app only as the launch message.
 */
import { pushTaps } from "./pushTaps"

let tap = (_message: { messageId: string }) => {}
const mockLaunch = jest.fn()
jest.mock("@react-native-firebase/messaging", () => ({
  getMessaging: () => ({}),
  getInitialNotification: () => mockLaunch(),
  onNotificationOpenedApp: (_: unknown, listener: typeof tap) => {
    tap = listener
    return () => {}
  },
}))

test("the tap that launched the app, which iOS reports twice, opens once", async () => {
  mockLaunch.mockResolvedValue({ messageId: "launch" })
  const opened = jest.fn()
  const launched = pushTaps.launchMessage()
  pushTaps.onTapped(opened)
  expect(await launched).toEqual({ messageId: "launch" })

  // Both ids are compared with "launch", which `launchMessage` kept: the equal one is dropped,
  // "later" gets through.
  await Promise.all(["launch", "later"].map((messageId) => tap({ messageId })))
  expect(opened.mock.calls).toEqual([[{ messageId: "later" }]])
})
