/*
 * Drives useAppFocus through a mocked AppState, whose listeners are kept in a set so that the test
 * can send states and count the subscriptions left.
 */
import { renderHook } from "@testing-library/react-native"
import { AppState, type AppStateStatus } from "react-native"

import { useAppFocus } from "./useAppFocus"

const listeners = new Set<(state: AppStateStatus) => void>()
jest.spyOn(AppState, "addEventListener").mockImplementation((_, listener) => {
  listeners.add(listener)
  return { remove: () => void listeners.delete(listener) }
})
const report = (state: AppStateStatus) => listeners.forEach((listener) => listener(state))

test("calls the latest handler at each return to the foreground", () => {
  AppState.currentState = "background"
  const first = jest.fn()
  const latest = jest.fn()
  const { result, rerender, unmount } = renderHook((handler?: () => void) => useAppFocus(handler), {
    initialProps: first,
  })

  report("active")
  // The app is active already, so this is no return and the handler is not called again.
  report("active")
  expect(first).toHaveBeenCalledTimes(1)

  report("inactive")
  // The hook has noted "inactive", but without a render its last result still stands.
  expect(result.current).toBe("background")
  rerender(latest)
  expect(result.current).toBe("inactive")
  report("active")
  expect(first).toHaveBeenCalledTimes(1)
  expect(latest).toHaveBeenCalledTimes(1)

  // Without a handler, a return to the foreground passes silently.
  rerender(undefined)
  report("background")
  report("active")
  unmount()
  expect(latest).toHaveBeenCalledTimes(1)
  expect(listeners.size).toBe(0)
})
