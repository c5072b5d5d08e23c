/*
 * Checks which of two back listeners answers a press, first by age and then by focus. One hook
 * runs inside a fake screen whose focus the test switches, the other outside any, where it listens
 * until it is unmounted.
 */
import { NavigationContext } from "@react-navigation/native"
import { renderHook } from "@testing-library/react-native"
import type { PropsWithChildren } from "react"
import { installBackButton } from "@/platform/backButton/backButton.fixture"
import { useAndroidBack } from "./useAndroidBack"

const pressBack = installBackButton()

const createScreen = () => {
  const listeners: Record<string, () => void> = {}
  let isFocused = true
  const navigation = {
    isFocused: () => isFocused,
    // One listener per event is enough, as the hook adds a single one for focus and another for
    // blur.
    addListener: (event: string, listener: () => void) => {
      listeners[event] = listener
      return () => delete listeners[event]
    },
  }
  const wrapper = ({ children }: PropsWithChildren) => (
    <NavigationContext.Provider value={navigation as never}>{children}</NavigationContext.Provider>
  )
  const setFocused = (next: boolean) => {
    isFocused = next
    listeners[next ? "focus" : "blur"]?.()
  }
  return { wrapper, setFocused }
}

test("answers while its screen is focused, the newest listener first", () => {
  const { wrapper, setFocused } = createScreen()
  const [ofScreen, ofDialog] = [jest.fn(() => undefined), jest.fn(() => false as unknown)]
  renderHook(() => useAndroidBack(ofScreen), { wrapper })
  const dialog = renderHook(() => useAndroidBack(ofDialog))

  // The dialog returns false, so the press goes on to the screen and both counts are 1. Once it
  // returns undefined, the press ends there: 2 and 1.
  pressBack()
  expect([ofDialog, ofScreen].map(({ mock }) => mock.calls.length)).toEqual([1, 1])
  ofDialog.mockReturnValue(undefined)
  pressBack()
  expect([ofDialog, ofScreen].map(({ mock }) => mock.calls.length)).toEqual([2, 1])

  dialog.unmount()
  setFocused(false)
  expect(pressBack()).toBe(false)
  expect(ofScreen).toHaveBeenCalledTimes(1)
  setFocused(true)
  expect(pressBack()).toBe(true)
  expect(ofScreen).toHaveBeenCalledTimes(2)
})
