/*
 * Checks that changes are told by item and not by place, whether the list reports them or the
 * items change underneath it. Fake timers let the hook's delayed comparison run at once.
 */
import { act, renderHook } from "@testing-library/react-native"
import { useRowsInView } from "./useRowsInView"

beforeEach(() => jest.useFakeTimers())

test("tells of items that take the places of others, and of none twice", () => {
  const changes: string[][] = []
  const onViewableItemsChanged = jest.fn(
    ({ changed }: { changed: { item: string; isViewable: boolean }[] }) =>
      changes.push(changed.map(({ item, isViewable }) => `${isViewable ? "+" : "-"}${item}`)),
  )
  const { result, rerender } = renderHook(
    (items: string[]) => useRowsInView(items, { onViewableItemsChanged }),
    {
      initialProps: ["a", "b", "c"],
    },
  )
  const see = (...rows: [index: number, item: string][]) => {
    const tokens = rows.map(([index, item]) => ({ index, item, key: item, isViewable: true, timestamp: 0 }))
    act(() => result.current?.({ viewableItems: tokens, changed: tokens }))
  }
  const show = (items: string[]) => {
    rerender(items)
    act(() => jest.runAllTimers())
  }

  // The added rows leave places 0 and 1 as they were, so nothing more is told.
  see([0, "a"], [1, "b"])
  show(["a", "b", "c", "d"])
  expect(changes).toEqual([["+a", "+b"]])

  // Now "x" and "a" hold the places of "a" and "b": the timer tells "+x" and "-b", and the list's
  // own report then adds nothing.
  show(["x", "a"])
  see([0, "x"], [1, "a"])
  show([])
  expect(changes.slice(1)).toEqual([
    ["+x", "-b"],
    ["-x", "-a"],
  ])
})
