/*
 * Checks when the pixel calls fetch and when it logs, with consent, app state and network all
 * mocked. A test sets the answer that the next permission read gives, then renders the pixel or
 * plays a return to the app so that it reads again.
 */
import { act, render } from "@testing-library/react-native"
import { AppState } from "react-native"
import { trackingPermissions } from "@/platform/trackingConsent/trackingPermissions"
import { logger } from "@/utils/logger/LoggerIndex"
import { BrovantaPixel } from "./BrovantaPixel"

// Nothing is told through onChange, so a new answer reaches the pixel by a fresh read alone.
jest.mock("@/platform/trackingConsent/trackingPermissions", () => ({
  trackingPermissions: { read: jest.fn(), onChange: () => () => undefined },
}))

const read = jest.mocked(trackingPermissions.read)
const answer = (status: "undetermined" | "denied" | "granted") =>
  read.mockResolvedValue({ status, granted: status === "granted", canAskAgain: false })

/** As after the system's question, which covers the app. */
const returnToApp = async (listen: jest.SpyInstance) => {
  // The calls are copied, since a listener may subscribe anew while the loop runs.
  for (const [, tell] of [...listen.mock.calls]) await act(async () => tell("inactive"))
  for (const [, tell] of [...listen.mock.calls]) await act(async () => tell("active"))
}

afterEach(() => {
  // Restoring mocks doesn't touch this global, so it's put back by hand.
  globalThis.__PRODUCTION__ = false
  jest.restoreAllMocks()
})

test("an impression waits for the user's answer, and is sent again only when it didn't arrive", async () => {
  globalThis.__PRODUCTION__ = true
  const request = jest.spyOn(globalThis, "fetch").mockRejectedValueOnce(new TypeError("Offline"))
  // A response that isn't ok still counts as arrived.
  request.mockResolvedValue({ ok: false } as Response)
  const count = jest.spyOn(logger, "_record").mockReturnValue()
  const listen = jest.spyOn(AppState, "addEventListener")

  answer("undetermined")
  render(<BrovantaPixel />)
  await act(async () => {})
  expect(request).not.toHaveBeenCalled()

  answer("denied")
  await returnToApp(listen)
  expect([request.mock.calls.length, count.mock.calls.length]).toEqual([1, 0])
  answer("granted")
  await returnToApp(listen)
  answer("denied")
  await returnToApp(listen)
  // Three answers give two requests: the denied one fails and re-arms the pixel, the granted one
  // arrives, and the last finds it disarmed.
  expect(request.mock.calls.map(([url]) => /dc_lat=\d/.exec(String(url))?.[0])).toEqual([
    "dc_lat=1",
    "dc_lat=0",
  ])
  expect(count.mock.calls).toEqual([["brovanta_aug_24_pixel_triggered"]])
})

test("only production builds send impressions", async () => {
  const request = jest.spyOn(globalThis, "fetch")
  answer("granted")
  render(<BrovantaPixel />)
  await act(async () => {})
  expect(request).not.toHaveBeenCalled()
})
