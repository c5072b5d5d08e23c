/*
 * Checks the link action with `openUrl` mocked, to see where an address goes, when `onOpened` is
 * called and what is logged. `run` mounts the hook without a provider for `OwnLinkContext`, so its
 * links go outside; the last test supplies one.
 */
import { createElement, type PropsWithChildren } from "react"
import { renderHook } from "@testing-library/react-native"
import { openUrl } from "@/platform/urlOpener/openUrl"
import { logger } from "@/utils/logger/LoggerIndex"
import { OwnLinkContext } from "@/utils/navigation/links/OwnLinkContext"
import { useLinker } from "./useLinker"

jest.mock("@/platform/urlOpener/openUrl", () => ({ openUrl: jest.fn() }))

const run = async (url: string | undefined) => {
  const onOpened = jest.fn()
  await renderHook(() => useLinker(url, onOpened)).result.current()
  return onOpened
}

test("opens an address and tells when it is open", async () => {
  const onOpened = await run("https://example.org")
  expect(openUrl).toHaveBeenCalledWith("https://example.org")
  expect(onOpened).toHaveBeenCalledTimes(1)
})

test("reports an address that does not open, and never throws", async () => {
  const error = jest.spyOn(logger, "error").mockImplementation()
  const failure = new Error("no such app")
  jest.mocked(openUrl).mockRejectedValueOnce(failure)

  // `run` awaits the action, so a rejection that got through would fail the test here.
  expect(await run("weird:address")).not.toHaveBeenCalled()
  // Without an address the action returns before it reaches `openUrl`, so `error` holds just the
  // one failure.
  expect(await run(undefined)).not.toHaveBeenCalled()
  expect(error.mock.calls).toEqual([[failure, "Failed to open url"]])
})

test("notes what it opens without the device's advertising identifier", async () => {
  const log = jest.spyOn(logger, "log").mockImplementation()
  const campaign = "https://ads.example/click;dc_lat=0;dc_rdid=e9228286-4c4e;dc_tdv=1"
  await run(campaign)
  // The same address is now a query value, with `;` and `=` encoded as %3B and %3D. The identifier
  // is masked in that form too.
  await run(`https://kivo.example/redirect?continueTo=${encodeURIComponent(campaign)}`)
  expect(log.mock.calls.flat()).toEqual([
    expect.stringMatching(/dc_rdid=\*\*\*;dc_tdv=1$/),
    expect.stringMatching(/dc_rdid%3D\*\*\*%3Bdc_tdv%3D1$/),
  ])
  log.mockRestore()
})

// After the name and the address come the answer of `openOwnLink` and the expected calls of
// `openOwnLink` and `openUrl`. The second row expects 1 and 1: the link is tried inside, and the
// answer false sends it outside. The third address merely begins like the app's own, so it isn't
// offered to `openOwnLink`, though that would answer true.
test.each([
  ["a link of ours", `${__ENV__.DYNAMIC_LINKS_ROOT_URL}?page=offer&key=o`, true, 1, 0],
  ["a link of ours that stands for nothing", `${__ENV__.DYNAMIC_LINKS_ROOT_URL}/x`, false, 1, 1],
  ["an address that only looks like ours", `${__ENV__.DYNAMIC_LINKS_ROOT_URL}.evil.example`, true, 0, 1],
])("%s opens where it belongs", async (_, url, isKnown, inside, outside) => {
  // Drops the calls noted so far, so that the count below is that of this row alone.
  jest.mocked(openUrl).mockClear()
  const openOwnLink = jest.fn(async () => isKnown)
  const wrapper = ({ children }: PropsWithChildren) =>
    createElement(OwnLinkContext.Provider, { value: openOwnLink }, children)
  const onOpened = jest.fn()
  await renderHook(() => useLinker(url, onOpened), { wrapper }).result.current()

  expect(openOwnLink).toHaveBeenCalledTimes(inside)
  expect(openUrl).toHaveBeenCalledTimes(outside)
  expect(onOpened).toHaveBeenCalledTimes(1)
})
