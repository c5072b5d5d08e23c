import { renderHook } from "@testing-library/react-native"
import { openUrl } from "@/platform/urlOpener/openUrl"
import { logger } from "@/utils/logger/LoggerIndex"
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
