/*
 * Runs the hook on fake timers and pins the moment of hiding: 700 ms after mounting if the app is
 * ready earlier, at once if later.
 */
import { act, renderHook } from "@testing-library/react-native"

import { splashScreen } from "@/platform/splashScreen/splashScreen"

import { useSplashScreen } from "./useSplashScreen"

beforeEach(() => {
  jest.useFakeTimers()
  // Spying again gives back the same mock with its earlier calls, hence the clearing.
  jest.spyOn(splashScreen, "hide").mockClear().mockImplementation()
})

test.each([
  ["ready at once", 0, 700],
  ["ready late", 3000, 3000],
])("%s, the splash screen hides after the right time", (_name, readyAfter, hiddenAfter) => {
  const { rerender } = renderHook(({ isReady }: { isReady: boolean }) => useSplashScreen(isReady), {
    initialProps: { isReady: false },
  })
  act(() => jest.advanceTimersByTime(readyAfter))
  expect(splashScreen.hide).not.toHaveBeenCalled()
  rerender({ isReady: true })

  // Ready at 0 leaves 700 to wait: still shown at 699, hidden at 700. Ready at 3000 leaves 0, so
  // the rerender itself hides it.
  const rest = hiddenAfter - readyAfter
  if (rest > 0) {
    act(() => jest.advanceTimersByTime(rest - 1))
    expect(splashScreen.hide).not.toHaveBeenCalled()
    act(() => jest.advanceTimersByTime(1))
  }
  expect(splashScreen.hide).toHaveBeenCalled()
})
