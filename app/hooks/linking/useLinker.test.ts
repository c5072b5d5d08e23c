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

  expect(await run("weird:address")).not.toHaveBeenCalled()
  expect(await run(undefined)).not.toHaveBeenCalled()
  expect(error.mock.calls).toEqual([[failure, "Failed to open url"]])
})

test.each([
  ["a link of ours", `${__ENV__.DYNAMIC_LINKS_ROOT_URL}?page=offer&key=o`, true, 1, 0],
  ["a link of ours that stands for nothing", `${__ENV__.DYNAMIC_LINKS_ROOT_URL}/x`, false, 1, 1],
  ["an address that only looks like ours", `${__ENV__.DYNAMIC_LINKS_ROOT_URL}.evil.example`, true, 0, 1],
])("%s opens where it belongs", async (_, url, isKnown, inside, outside) => {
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
