/*
 * Gives the hook changed lists and sees when they get through: not while the screen is shown, but
 * on blur, on focus and with a new `count`.
 */
import { renderHookInScreen } from "@/utils/navigation/renderHookInScreen"
import { useRefresher } from "./useRefresher"

test("holds the list until the screen is left or a dependency changes", () => {
  const { result, rerender, cover, uncover } = renderHookInScreen(
    ({ list, count }: { list: string[]; count: number }) => useRefresher(list, [count]),
    { initialProps: { list: ["choir", "radio"], count: 2 } },
  )
  rerender({ list: ["radio"], count: 2 })
  expect(result.current).toEqual(["choir", "radio"])

  cover()
  expect(result.current).toEqual(["radio"])
  // Comes while the screen is covered, after the blur has been handled, so it is taken only with
  // the focus that follows.
  rerender({ list: ["radio", "chess"], count: 2 })
  uncover()
  expect(result.current).toEqual(["radio", "chess"])

  rerender({ list: ["radio", "theatre"], count: 3 })
  expect(result.current).toEqual(["radio", "theatre"])
})
