/*
 * Checks the added room for lists of several heights in a frame about 600 high, and that a height
 * reported with that room does not change it.
 */
import { act, renderHook } from "@testing-library/react-native"
import { useExtraPadding } from "./useExtraPadding"

// 610 overflows the frame by 10 of the 53 points needed, so 43 are added; 700 overflows by 100 and
// needs none.
test.each([
  ["all in view", 590, 0],
  ["10 points too long", 610, 43],
  ["long enough", 700, 0],
])("a list that is %s", (_, contentHeight, room) => {
  const { result } = renderHook(useExtraPadding)
  act(() => result.current.setScrollViewHeight(600))
  act(() => result.current.setContentHeight(contentHeight))
  expect(result.current.extraPadding).toBe(room)

  // The list reports its height again, with the room.
  act(() => result.current.setContentHeight(contentHeight + room))
  expect(result.current.extraPadding).toBe(room)
})

test("room that the phone has rounded stays", () => {
  const { result } = renderHook(useExtraPadding)
  act(() => result.current.setScrollViewHeight(600.38))
  act(() => result.current.setContentHeight(610.29))
  const { extraPadding } = result.current
  expect(extraPadding).toBeCloseTo(43.09)

  // These heights overflow by 52.81 and 53.19; without the tolerance the second would reset the
  // room to 0.
  for (const error of [-0.19, 0.19]) {
    act(() => result.current.setContentHeight(610.29 + extraPadding + error))
    expect(result.current.extraPadding).toBe(extraPadding)
  }
})
