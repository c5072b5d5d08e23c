/*
 * Takes one hook through a row of steps, each starting from the value the last one left, and
 * checks that the toggle is still the same function afterwards.
 */
import { act, renderHook } from "@testing-library/react-native"
import { useToggle } from "./useToggle"

test("flips, and is set by booleans alone", () => {
  const { result } = renderHook(() => useToggle())
  const [, toggle] = result.current
  const after = (step: () => void) => {
    act(step)
    return result.current[0]
  }

  expect(after(() => toggle())).toBe(true)
  expect(after(() => toggle({ type: "press" }))).toBe(false)
  expect(after(() => toggle(false))).toBe(false)
  expect(after(toggle.on)).toBe(true)
  expect(after(toggle.off)).toBe(false)
  expect(result.current[1]).toBe(toggle)
})
