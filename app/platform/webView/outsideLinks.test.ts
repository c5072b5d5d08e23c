/*
 * Checks each address twice: by calling the handler of `outsideLinks` directly, and through the
 * library's own function that combines the whitelist with that handler.
 */
import { createOnShouldStartLoadWithRequest } from "react-native-webview/lib/WebViewShared"
import { openUrl } from "../urlOpener/openUrl"
import { outsideLinks } from "./outsideLinks"

// The mock has to return a promise, since `openOutside` calls `catch` on the result.
jest.mock("../urlOpener/openUrl", () => ({ openUrl: jest.fn().mockResolvedValue(undefined) }))

type Request = Parameters<typeof outsideLinks.onShouldStartLoadWithRequest>[0]

test.each([
  ["https://kivo.example/terms", true],
  ["about:srcdoc", true],
  ["mailto:support@kivo.example", false],
  ["TEL:+46123", false],
])("%s stays in the page: %p", (url, staysInside) => {
  jest.mocked(openUrl).mockClear()
  expect(outsideLinks.onShouldStartLoadWithRequest({ url } as Request)).toBe(staysInside)
  // Compared before the second pass below, which can open the same address again.
  expect(jest.mocked(openUrl).mock.calls).toEqual(staysInside ? [] : [[url]])

  const load = jest.fn()
  const { originWhitelist, onShouldStartLoadWithRequest } = outsideLinks
  const ask = createOnShouldStartLoadWithRequest(load, originWhitelist, onShouldStartLoadWithRequest)
  ask({ nativeEvent: { url } } as Parameters<typeof ask>[0])
  expect(load.mock.lastCall?.[0]).toBe(staysInside)
})
