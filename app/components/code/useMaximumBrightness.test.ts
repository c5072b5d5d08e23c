/*
 * Runs the hook against a simulated phone, whose `level` and `isFixed` change only through the
 * mocked brightness functions, or when a test plays another app. Fake timers decide how far a
 * raise or restore has come, and collected listeners let a test send the app to the background and
 * back. The real `fullBrightness` module sits in between and keeps its state from one test to the
 * next, so each test has to end with the screen lowered.
 */
import { act, renderHook } from "@testing-library/react-native"
import { AppState, type AppStateStatus } from "react-native"
import { screenBrightness } from "@/platform/brightness/screenBrightness"
import { systemAlert } from "@/platform/systemAlert/systemAlert"
import { useMaximumBrightness } from "./useMaximumBrightness"

jest.mock("@/platform/systemAlert/systemAlert", () => ({ systemAlert: jest.fn() }))
// Jest hoists this above the imports, so the factory can't refer to `level`; `get`, `set` and
// `restore` get their behaviour further down. `outlastsApp` has to be true, or a pause would
// return without lowering anything.
jest.mock("@/platform/brightness/screenBrightness", () => ({
  screenBrightness: {
    isAvailable: true,
    outlastsApp: true,
    readPermission: jest.fn(async () => "granted"),
    requestPermission: jest.fn(async () => "granted"),
    get: jest.fn(),
    set: jest.fn(),
    restore: jest.fn(),
  },
}))

/**
 * Milliseconds that a change takes. An automatic raise waits 150 ms and is therefore done at 170.
 */
const SLOWNESS = 20
let level = 0.4
/** Whether the phone has stopped to adjust its screen by itself. */
let isFixed = false
jest.mocked(screenBrightness.get).mockImplementation(async () => level)
jest.mocked(screenBrightness.set).mockImplementation(async (next) => {
  await new Promise((resolve) => setTimeout(resolve, SLOWNESS))
  level = next
  isFixed = true
})
jest.mocked(screenBrightness.restore).mockImplementation(async (earlierLevel) => {
  await new Promise((resolve) => setTimeout(resolve, SLOWNESS))
  level = earlierLevel
  isFixed = false
})

const appStateListeners = new Set<(state: AppStateStatus) => void>()
jest.spyOn(AppState, "addEventListener").mockImplementation((_, listener) => {
  appStateListeners.add(listener)
  return { remove: () => void appStateListeners.delete(listener) }
})

/**
 * The async variant also lets promise callbacks run between timers, which the queue of changes
 * needs in order to move on.
 */
const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time))
const open = (isManual = false) => renderHook(() => useMaximumBrightness(isManual))

beforeEach(() => {
  jest.useFakeTimers()
  level = 0.4
  isFixed = false
})
afterEach(() => jest.useRealTimers())

test("raises the screen a moment after opening, and lowers it on leaving", async () => {
  const view = open()
  await pass(149)
  expect(level).toBe(0.4)
  await pass(50)
  expect(level).toBe(1)
  expect(view.result.current.isShining).toBe(true)

  view.unmount()
  await pass(SLOWNESS)
  expect(level).toBe(0.4)
})

// The times lie around each step: up to 149 the delay still runs and the screen is never raised;
// from 151 to 169 the change to 1 is under way and has to be undone after it ends at 170; at 171
// it is complete.
test.each([0, 1, 100, 149, 151, 165, 169, 171])(
  "ends at the old level when left after %i ms",
  async (time) => {
    const view = open()
    await pass(time)
    view.unmount()
    await pass(1000)
    // The level alone would not show whether a raised screen was also handed back to the phone's
    // own adjustment.
    expect([level, isFixed]).toEqual([0.4, false])
  },
)

test("keeps what was raised by hand until that is undone", async () => {
  const ticket = open(true)
  // Not awaited, because the change hangs on fake timers that only move in the `pass` below.
  await act(async () => void ticket.result.current.toggleBrightness())
  await pass(50)
  expect(level).toBe(1)

  // This view finds the level at 1 already, so its own raise returns false and the light still
  // belongs to the hand.
  const code = open()
  await pass(500)
  expect(code.result.current.hasBeenToggledManually).toBe(true)
  code.unmount()
  await pass(500)
  expect(level).toBe(1)
  expect(ticket.result.current.isShining).toBe(true)

  await act(async () => void ticket.result.current.toggleBrightness())
  await pass(50)
  expect(level).toBe(0.4)
  expect(ticket.result.current.isShining).toBe(false)
  ticket.unmount()
})

// Against the earlier 0.4, a return at 0.42 is off by 0.02, within the drift of 0.1, and counts as
// untouched. A return at 0.7 is off by 0.3, so somebody else has set it.
test.each([
  ["raises the screen again", 0.42, 1],
  ["leaves the level alone that someone else has set since", 0.7, 0.7],
])("gives other apps the earlier level; on the return, %s", async (_, levelOnReturn, levelInApp) => {
  const view = open()
  await pass(500)
  appStateListeners.forEach((listener) => listener("background"))
  await pass(500)
  expect(level).toBe(0.4)

  level = levelOnReturn
  appStateListeners.forEach((listener) => listener("active"))
  await pass(500)
  expect([level, view.result.current.isShining]).toEqual([levelInApp, levelInApp === 1])

  view.unmount()
  await pass(500)
  // In the first case 0.42 has replaced 0.4 as the level to go back to; in the second nothing is
  // left to restore.
  expect(level).toBe(levelOnReturn)
})

test("tries again after a failure to lower the screen", async () => {
  const view = open()
  await pass(500)
  // Fails once, before the raised state is forgotten, so that unmounting can still restore the
  // level.
  jest.mocked(screenBrightness.restore).mockRejectedValueOnce(new Error("Busy"))
  await act(() => view.result.current.resetBrightness())
  expect(view.result.current.isShining).toBe(true)

  view.unmount()
  await pass(500)
  expect(level).toBe(0.4)
})

test("explains itself when the permission is refused", async () => {
  jest.mocked(screenBrightness.readPermission).mockResolvedValueOnce("undetermined")
  jest.mocked(screenBrightness.requestPermission).mockResolvedValueOnce("denied")
  const view = open()
  await pass(500)
  expect(systemAlert).toHaveBeenCalledWith(
    "Give Kivo access to set screen brightness",
    "",
    expect.arrayContaining([expect.objectContaining({ text: "Go to settings" })]),
  )
  expect(view.result.current.isShining).toBe(false)
  expect(level).toBe(0.4)
  view.unmount()
  await pass(0)
})
