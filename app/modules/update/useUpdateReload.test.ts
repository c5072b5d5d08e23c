/*
 * Presses update with a restart that hangs or fails after a set time, then follows the reload
 * state on a fake clock.
 */
import { act, renderHook } from "@testing-library/react-native"

import { updates } from "@/platform/updates/updates"

import { useUpdateReload } from "./useUpdateReload"

const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time))

const pressUpdate = (reload: () => Promise<void>) => {
  jest.useFakeTimers()
  jest.spyOn(updates, "restartOnNewest").mockImplementation(reload)
  const { result } = renderHook(() => useUpdateReload())
  // The promise isn't awaited, as a hanging reload would never settle it.
  act(() => void result.current.updateBundle())
  return result
}

const never = () => new Promise<void>(() => {})
const failsAfter = (time: number) => () =>
  new Promise<void>((_resolve, reject) => setTimeout(() => reject(new Error("No network")), time))

test("only a reload longer than half a second shows as pending", async () => {
  const result = pressUpdate(never)
  await pass(499)
  expect(result.current.reloadState).toBe("idle")
  await pass(1)
  expect(result.current.reloadState).toBe("pending")
})

// The two times lie on either side of the half second after which pending shows. At 100 ms the
// spinner's timer has to be cleared, or pending would replace the error at 500 ms.
test.each([100, 2000])("a reload that fails after %s ms can be tried again", async (time) => {
  const result = pressUpdate(failsAfter(time))
  await pass(5000)
  expect(result.current.reloadState).toBe("error")
})

// Here the late pending and error states must both leave the cancel alone.
test.each([100, 2000])("a cancel stays a cancel when the reload fails after %s ms", async (time) => {
  const result = pressUpdate(failsAfter(time))
  act(() => result.current.cancelUpdate())
  await pass(5000)
  expect(result.current.reloadState).toBe("cancelled")
})
