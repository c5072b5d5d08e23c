/*
 * Feeds useExtraPadding a view 600 high and a row of content heights, each measured after the last
 * as a real list would report them.
 */
import { act, renderHook } from "@testing-library/react-native"
import { useExtraPadding } from "./useExtraPadding"

test("adds just enough room for the filter bar to slide away, and takes it back when the list grows", () => {
  const { result } = renderHook(useExtraPadding)
  const measure = (contentHeight: number) => {
    act(() => result.current.setContentHeight(contentHeight))
    return result.current.extraPadding
  }
  act(() => result.current.setScrollViewHeight(600))

  expect(measure(600)).toBe(0)
  expect(measure(620)).toBe(33)
  // The new height includes the 33 just added. Without taking it off again, the hook would see
  // enough room and drop the padding.
  expect(measure(620 + 33)).toBe(33)
  expect(measure(620 + 33 + 222)).toBe(0)
  expect(measure(400)).toBe(0)
})
