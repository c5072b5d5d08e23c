/*
 * Drives `useData` on a test screen with fake timers, a small store and a connection that can be
 * switched. `open` collects the fetches that start, and a test ends each by hand, so it can look
 * at the state in between and choose the order of endings. The collected keys tell when a fetch
 * started, be it at mounting, on a return to the screen, at an interval or after a reconnection.
 * The root store and the connection are shared by the tests, so both are reset before each one.
 */
import { act } from "@testing-library/react-native"
import type { PropsWithChildren } from "react"

import { type RootStore, RootStoreProvider } from "@/models/root-store/RootStoreIndex"
import { useInternetReachable } from "@/platform/network/useInternetReachable"
import { Time } from "@/utils/Time"
import { logger } from "@/utils/logger/LoggerIndex"
import { renderHookInScreen } from "@/utils/navigation/renderHookInScreen"

import { type DataOptions, useData } from "./useData"

jest.mock("@/platform/network/useInternetReachable", () => ({ useInternetReachable: jest.fn(() => true) }))

/**
 * Holds just the field that `useData` reads. Tests change it in place, without a render, and the
 * next interval sees the new value.
 */
const rootStore = { circuitBreakerActive: false }
const wrapper = ({ children }: PropsWithChildren) => (
  <RootStoreProvider value={rootStore as RootStore}>{children}</RootStoreProvider>
)

type Options = DataOptions<string, string | undefined>

/** A screen over a store that holds "old", whose fetches end when the test says so. */
const open = (options: Options = {}) => {
  const held = new Map([["old", "Old offer"]])
  const fetches: { key: string; end: (isGood?: boolean) => Promise<void> }[] = []
  const getter = (key: string) => held.get(key)
  const fetcher = (key: string) =>
    new Promise<void>((resolve, reject) => {
      // Wrapped in act, so the state changes that follow the fetch are rendered before the test
      // goes on.
      const end = (isGood = true) =>
        act(async () => {
          // The record is stored before the promise resolves, as `useData` expects: it reads the
          // store again right after the fetch.
          if (isGood) held.set(key, `Fetched ${key}`)
          if (isGood) resolve()
          else reject(new Error("No luck"))
        })
      fetches.push({ key, end })
    })

  // Changes lie over the options of `open` and do not add up: a rerender that leaves out an
  // earlier change undoes it.
  const screen = renderHookInScreen(
    (changes: Options) => useData({ fetcher, getter, ...options, ...changes }),
    {
      initialProps: {} as Options,
      wrapper,
    },
  )
  return {
    ...screen,
    fetches,
    keys: () => fetches.map(({ key }) => key),
    wait: (time: number) => act(() => jest.advanceTimersByTime(time)),
    // Gives timers six seconds after the change, so that a delay before a lost connection is
    // reported can run out.
    setConnected: (isConnected: boolean, changes: Options = {}) => {
      jest.mocked(useInternetReachable).mockReturnValue(isConnected)
      screen.rerender(changes)
      act(() => jest.advanceTimersByTime(6 * Time.SECOND))
    },
    returnToScreen: () => {
      screen.cover()
      screen.uncover()
    },
  }
}

/**
 * Keeps both kinds of refresh out of tests that count or time the first fetch.
 */
const noRefresh: Options = { disableRefreshOnFocus: true, disableRefreshOnInterval: true }

beforeEach(() => {
  jest.useFakeTimers()
  rootStore.circuitBreakerActive = false
  jest.mocked(useInternetReachable).mockReturnValue(true)
})
afterEach(() => jest.useRealTimers())

test("what the store holds shows at once, while it is fetched quietly", async () => {
  const { result, fetches, keys } = open({ dataKeys: "old" })
  expect(result.current).toMatchObject({ data: "Old offer", loading: false })
  expect(keys()).toEqual(["old"])
  await fetches[0]!.end()
  expect(result.current.loading).toBe(false)
})

test("other keys are fetched once, and show as loading while the store lacks them", async () => {
  const { result, rerender, fetches, keys } = open({ dataKeys: "new" })
  expect(result.current).toMatchObject({ data: undefined, loading: true })
  await fetches[0]!.end()
  rerender({ status: "done" })
  expect(result.current).toMatchObject({ data: "Fetched new", loading: false })

  rerender({ dataKeys: "old" })
  expect(result.current).toMatchObject({ data: "Old offer", loading: false })
  rerender({ dataKeys: "newer" })
  expect(result.current).toMatchObject({ data: undefined, loading: true })
  // The key is repeated to keep it in place; the new status alone must not start another fetch.
  rerender({ dataKeys: "newer", status: "pending" })
  expect(keys()).toEqual(["new", "old", "newer"])
})

test("a record shows when its own fetch ends, whatever the store's status says of another one", async () => {
  const { result, rerender, fetches } = open({ dataKeys: "first", status: "done" })
  rerender({ dataKeys: "second", status: "done" })
  // The first fetch ends after the screen has moved on. Its record is stored, but the loading and
  // the status belong to "second" and stay as they are.
  await fetches[0]!.end()
  expect(result.current).toMatchObject({ data: undefined, loading: true, status: "pending" })
  await fetches[1]!.end()
  expect(result.current).toMatchObject({ data: "Fetched second", loading: false, status: "done" })
})

test("a fetcher that throws ends the loading as well, and is reported", async () => {
  const report = jest.spyOn(logger, "error").mockImplementation()
  const { result, fetches } = open({ dataKeys: "new" })
  await fetches[0]!.end(false)
  expect(result.current.loading).toBe(false)
  expect(report).toHaveBeenCalledWith(new Error("No luck"))
})

test("a return to the screen refreshes quietly, once for each period that has ended since mounting", () => {
  const { result, keys, wait, returnToScreen, report } = open({
    dataKeys: "old",
    disableRefreshOnInterval: true,
  })
  // One second short of the default period of two minutes, so this return finds the data fresh.
  wait(119 * Time.SECOND)
  returnToScreen()
  expect(keys()).toHaveLength(1)

  // At 239 s one period has ended, and the first of the two returns uses it up.
  wait(120 * Time.SECOND) // 3:59
  returnToScreen()
  returnToScreen()
  expect(keys()).toHaveLength(2)

  // At 241 s the second period has ended, though the last refresh is just two seconds old: periods
  // count from mounting, not from the latest fetch.
  wait(2 * Time.SECOND) // 4:01
  report("background")
  report("active")
  expect(keys()).toHaveLength(3)
  expect(result.current.loading).toBe(false)
})

test("every return refreshes when the period is 0, and none when it is switched off", () => {
  const always = open({ dataKeys: "old", refreshOnFocusInterval: 0 })
  always.returnToScreen()
  always.returnToScreen()
  expect(always.keys()).toHaveLength(3)

  // The period of 0 would refresh on every return, so this shows that the switch outranks it.
  const never = open({ dataKeys: "old", refreshOnFocusInterval: 0, disableRefreshOnFocus: true })
  never.returnToScreen()
  expect(never.keys()).toHaveLength(1)
})

test("a mounted screen refreshes at every interval, also under another one, but not under heavy load", () => {
  const { result, keys, wait, cover, leave } = open({ dataKeys: "new", refreshInterval: 1000 })
  cover()
  // Two intervals of 1000 ms on top of the first fetch make three, although the screen is covered.
  wait(2000)
  expect(keys()).toHaveLength(3)

  rootStore.circuitBreakerActive = true
  wait(2000)
  expect(keys()).toHaveLength(3)
  rootStore.circuitBreakerActive = false
  // The ticks under heavy load are dropped, not saved up: one more interval brings one more fetch.
  wait(1000)
  expect(keys()).toHaveLength(4)
  // None of the four fetches has ended, and the quiet ones have not cleared the loading state of
  // the first.
  expect(result.current.loading).toBe(true)

  leave()
  jest.advanceTimersByTime(10_000)
  expect(keys()).toHaveLength(4)
})

test("heavy load holds back neither a return to the screen nor a reconnection", () => {
  rootStore.circuitBreakerActive = true
  const { keys, returnToScreen, setConnected } = open({ dataKeys: "old", refreshOnFocusInterval: 0 })
  returnToScreen()
  expect(keys()).toHaveLength(2)
  // The loss has to be rendered first, since the hook fetches on the change from lost to
  // connected.
  setConnected(false)
  setConnected(true)
  expect(keys()).toHaveLength(3)
})

test("nothing is fetched without a connection, and one fetch follows its return", async () => {
  jest.mocked(useInternetReachable).mockReturnValue(false)
  const { result, keys, fetches, wait, returnToScreen, setConnected } = open({
    dataKeys: "new",
    refreshOnFocusInterval: 0,
  })
  returnToScreen()
  wait(10 * Time.MINUTE)
  // Even a direct call gives up before it reaches the fetcher, and leaves the loading state alone.
  await act(() => result.current.getData())
  expect(keys()).toEqual([])
  expect(result.current.loading).toBe(true)

  // The first attempt was used up at mounting without a request, so this fetch comes from the
  // reconnection.
  setConnected(true)
  expect(keys()).toEqual(["new"])
  await fetches[0]!.end()
  expect(result.current.loading).toBe(false)
})

test("the first fetch waits for its delay, for its fetcher, and for nothing once the screen is gone", () => {
  const delayed = open({ ...noRefresh, dataKeys: "old", delay: 500 })
  delayed.wait(499)
  expect(delayed.keys()).toEqual([])
  delayed.wait(1)
  expect(delayed.keys()).toEqual(["old"])

  // Leaving the screen clears the timer of the delayed fetch.
  const gone = open({ ...noRefresh, dataKeys: "old", delay: 500 })
  gone.leave()
  jest.advanceTimersByTime(500)
  expect(gone.keys()).toEqual([])

  const fetcher = jest.fn(() => new Promise(() => {}))
  const late = open({ ...noRefresh, dataKeys: "old", fetcher: undefined })
  late.rerender({ fetcher })
  // A new function on each render is common among callers. What counts is that there is a fetcher,
  // not which one, so this starts nothing.
  late.rerender({ fetcher: () => fetcher() })
  expect(fetcher).toHaveBeenCalledTimes(1)
})

test("a screen that may not fetch keeps its first loading state", async () => {
  const { result, keys, rerender } = open({ ...noRefresh, dataKeys: "new", disableFetching: true })
  await act(() => result.current.getData())
  expect(result.current.loading).toBe(true)
  // The first attempt was spent while fetching was disabled, so enabling it does not make up for
  // it; a refresh or a call of `getData` would.
  rerender({ disableFetching: false })
  expect(keys()).toEqual([])
})

test("the caller's own choice of the loading state wins", async () => {
  // The store holds "old", which by itself would mean no loading state.
  const { result, fetches } = open({ ...noRefresh, dataKeys: "old", useLoadingState: true })
  expect(result.current).toMatchObject({ data: "Old offer", loading: true })
  await fetches[0]!.end()
  expect(result.current.loading).toBe(false)
  // A silent call leaves the loading state off even though the caller asked for it; the same call
  // without the argument turns it on.
  act(() => void result.current.getData(true))
  expect(result.current.loading).toBe(false)
  act(() => void result.current.getData())
  expect(result.current.loading).toBe(true)
})
