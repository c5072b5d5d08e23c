/*
 * Steps the hook through animation frames on fake timers and reads the rows shown before each
 * frame runs.
 */
import { act, renderHook } from "@testing-library/react-native"
import { useFirstRowsFirst } from "./useFirstRowsFirst"

test.each([
  { count: 20, frames: ["3", "6", "9", "all 20"] },
  // A list that learnt it a frame after its last row wouldn't ask for its next page.
  { count: 5, frames: ["3", "all 5", "all 5", "all 5"] },
  { count: 0, frames: ["all 0", "all 0", "all 0", "all 0"] },
])("$count rows come a few in each frame", ({ count, frames }) => {
  jest.useFakeTimers()
  const rows = Array.from({ length: count }, (_, index) => index)
  // With 3 rows a step and 3 steps, 20 rows show as 3, 6 and 9, and the fourth reading is past the
  // steps and has all. Of 5 rows, the second step already covers all, since 2 * 3 = 6.
  const { result } = renderHook(() => useFirstRowsFirst(rows, 3, 3))
  const shown = frames.map(() => {
    const { showsAll, shownRows } = result.current
    act(() => jest.runOnlyPendingTimers())
    return `${showsAll ? "all " : ""}${shownRows.length}`
  })
  expect(shown).toEqual(frames)
})

test("rows that come late, as after a failure, begin with the first step too", () => {
  jest.useFakeTimers()
  const { result, rerender } = renderHook((rows: string[]) => useFirstRowsFirst(rows, 1), {
    initialProps: [],
  })
  // An empty list requests no frame, so the hook is still at its first step when the rows come.
  act(() => jest.runOnlyPendingTimers())
  rerender(["first", "second"])
  expect(result.current.shownRows).toEqual(["first"])
})
