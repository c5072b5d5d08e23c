/** @jest-environment jsdom */
import { copyText } from "../clipboard/copyText"
import { openShareSheet } from "./openShareSheet.web"

jest.mock("../clipboard/copyText", () => ({ copyText: jest.fn() }))
jest.mock("../systemAlert/systemAlert", () => ({ systemAlert: jest.fn() }))

const TEXT = "Look: https://kivo.example/1"
/**
 * Without a share function the object must lack the key altogether: `openShareSheet` tests
 * `"share" in navigator`, which would be true even for an undefined value. `configurable` allows
 * the next test to define it again.
 */
const setShare = (share?: () => Promise<void>) =>
  Object.defineProperty(globalThis, "navigator", { configurable: true, value: share ? { share } : {} })

// A browser reports a closed sheet as an "AbortError", which becomes `isShared: false` instead of
// a rejection.
it.each([
  ["shares", () => Promise.resolve(), true],
  ["closes the sheet", () => Promise.reject(new DOMException("", "AbortError")), false],
])("tells that somebody %s in a browser", async (_, share, isShared) => {
  setShare(share)
  await expect(openShareSheet(TEXT)).resolves.toEqual({ isShared })
  expect(copyText).not.toHaveBeenCalled()
})

it("copies the text in browsers without a share sheet", async () => {
  setShare()
  await openShareSheet(TEXT)
  expect(copyText).toHaveBeenCalledWith(TEXT)
})
