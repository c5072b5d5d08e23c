/*
 * Runs the carousel hook on fake timers against a plain list object that records the indexes it is
 * told to scroll to. Each test lets seconds pass with wait and compares the steps of that span,
 * with touches, scroll ends and screen changes in between.
 */
import { act } from "@testing-library/react-native"
import type { FlatList } from "react-native"
import { renderHookInScreen } from "@/utils/navigation/renderHookInScreen"
import { useRondella } from "./useRondella"

beforeEach(() => {
  jest.useFakeTimers()
})
afterEach(() => {
  jest.useRealTimers()
})

const start = (data: string[]) => {
  const steps: number[] = []
  const list = { props: { data }, scrollToIndex: ({ index }: { index: number }) => steps.push(index) }
  const screen = renderHookInScreen(() => useRondella<string>())
  screen.result.current.listRef.current = list as unknown as FlatList<string>
  const wait = (seconds: number) => {
    // Emptied first, so that each wait returns the steps of its own span and no earlier ones.
    steps.length = 0
    act(() => jest.advanceTimersByTime(seconds * 1000))
    return [...steps]
  }
  const endScroll = (x: number) =>
    screen.result.current.onMomentumScrollEnd({ nativeEvent: { contentOffset: { x } } } as never)
  return { ...screen, list, wait, endScroll, touch: () => screen.result.current.onTouchMove({} as never) }
}

test("goes round by itself, and waits for its items", () => {
  const { list, wait } = start([])
  expect(wait(14)).toEqual([])
  list.props.data = ["a", "b", "c"]
  // Four ticks of 7 seconds over three items. The two ticks on the empty list left the index at 0.
  expect(wait(28)).toEqual([1, 2, 0, 1])
})

test("a finger stops it until it is back at the start", () => {
  const { wait, touch, endScroll } = start(["a", "b", "c"])
  expect(wait(14)).toEqual([1, 2])
  touch()
  endScroll(206)
  expect(wait(30)).toEqual([])
  endScroll(0)
  // The interval starts afresh at the scroll end, so the next step needs the full 7 seconds.
  expect(wait(6.9)).toEqual([])
  expect(wait(0.1)).toEqual([1])
})

test("rests while its screen is covered, and ends with it", () => {
  const { wait, cover, uncover, leave } = start(["a", "b", "c"])
  cover()
  expect(wait(30)).toEqual([])
  uncover()
  expect(wait(7)).toEqual([1])
  leave()
  expect(wait(30)).toEqual([])
})
