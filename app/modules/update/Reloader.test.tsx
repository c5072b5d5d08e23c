/*
 * Renders the reloader on fake timers with the download and the restart replaced, so that either
 * can succeed, fail or hang. The tests then move the clock and look at three outcomes: a restart,
 * a call of onGiveUp, or the spinner.
 */
import { act, render } from "@testing-library/react-native"
import { ActivityIndicator } from "react-native"

import { updates } from "@/platform/updates/updates"
import { theme, ThemeProvider } from "@/theme/ThemeIndex"

import { Reloader } from "./Reloader"

const never = () => new Promise<void>(() => {})
const succeeds = () => Promise.resolve()
const fails = () => Promise.reject(new Error("No network"))

const start = (fetch: () => Promise<void>, reload: () => Promise<void>) => {
  jest.useFakeTimers()
  jest.spyOn(updates, "fetch").mockImplementation(fetch)
  // Spying again on a method gives back the existing spy, so the calls of earlier tests are
  // cleared before this one counts its own.
  const onReload = jest.spyOn(updates, "restartOnNewest").mockClear().mockImplementation(reload)
  const onGiveUp = jest.fn()
  const view = render(
    <ThemeProvider theme={theme}>
      <Reloader onGiveUp={onGiveUp} />
    </ThemeProvider>,
  )
  return { ...view, onGiveUp, onReload }
}

const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time))

test("downloads, then reloads", async () => {
  const { onReload, onGiveUp } = start(succeeds, never)
  await pass(0)
  expect(onReload).toHaveBeenCalledTimes(1)
  expect(onGiveUp).not.toHaveBeenCalled()
})

test.each([
  ["the download fails", fails, never, 0],
  ["the reload fails", succeeds, fails, 0],
  ["the download hangs", never, never, 30_000],
  ["the reload hangs", succeeds, never, 30_000],
])("when %s, the start goes on", async (_name, fetch, reload, time) => {
  const { onGiveUp } = start(fetch, reload)
  // A hang ends at the limit exactly: nothing at 29,999 ms, one call at 30,000 ms. A failure needs
  // no such wait, so its time is 0.
  if (time) {
    await pass(time - 1)
    expect(onGiveUp).not.toHaveBeenCalled()
  }
  await pass(1)
  expect(onGiveUp).toHaveBeenCalledTimes(1)
})

test("a download that ends after the start has gone on doesn't reload the app", async () => {
  // The download ends at 40 s, ten seconds after the limit.
  const { onReload, onGiveUp } = start(() => new Promise((resolve) => setTimeout(resolve, 40_000)), succeeds)
  await pass(41_000)
  expect(onGiveUp).toHaveBeenCalledTimes(1)
  expect(onReload).not.toHaveBeenCalled()
})

test("a spinner shows after half a second", async () => {
  const { UNSAFE_queryByType } = start(never, never)
  await pass(499)
  expect(UNSAFE_queryByType(ActivityIndicator)).toBeNull()
  await pass(1)
  expect(UNSAFE_queryByType(ActivityIndicator)).not.toBeNull()
})
