/*
 * Runs `vibrate` through React Native's real JavaScript for vibration and notes when each buzz
 * reaches the mocked native module.
 */
import { vibrate } from "./vibrate"

const mockBuzz = jest.fn()
jest.mock("react-native/Libraries/Vibration/Vibration", () =>
  jest.requireActual("react-native/Libraries/Vibration/Vibration"),
)
jest.mock("react-native/Libraries/Vibration/NativeVibration", () => ({
  __esModule: true,
  default: { vibrate: () => mockBuzz() },
}))

test.each([
  [1, [70]],
  [3, [70, 35, 70, 35, 70]],
] as const)("an iPhone buzzes %i times, each time after the last buzz has ended", (count, pulses) => {
  jest.useFakeTimers()
  const starts: number[] = []
  mockBuzz.mockImplementation(() => void starts.push(Date.now()))
  vibrate([...pulses])
  jest.runAllTimers()

  expect(starts).toHaveLength(count)
  const gaps = starts.slice(1).map((start, index) => start - starts[index]!)
  // No gap may be shorter than the 400 ms of a buzz. The 400 in the list also covers a single
  // buzz, which has no gaps.
  expect(Math.min(400, ...gaps)).toBe(400)
})
