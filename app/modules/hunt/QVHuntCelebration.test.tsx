/*
 * Steps through the celebration with fake timers to check when it can be closed and that the
 * form's button works from the start.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native"
import { ThemeWrapper } from "@/components/ThemeWrapper"
import { QVHuntCelebration } from "./QVHuntCelebration"

const mockOpenGiveaway = jest.fn()
jest.mock("./useOpenGiveaway", () => ({ useOpenGiveaway: () => mockOpenGiveaway }))

const celebrate = (onDismiss?: () => void) => {
  // Set before the render, so that the timers started on mount are fake ones too.
  jest.useFakeTimers()
  render(
    <ThemeWrapper>
      <QVHuntCelebration onDismiss={onDismiss} />
    </ThemeWrapper>,
  )
}
/**
 * `act` applies the state changes that the timers cause before the test looks again.
 */
const pass = (time: number) => act(() => jest.advanceTimersByTime(time))
const closeArea = () => screen.queryByRole("button", { name: "Close" })

afterEach(() => jest.useRealTimers())

test("can be closed once it has been seen, but leads to the form at any time", () => {
  const onDismiss = jest.fn()
  celebrate(onDismiss)
  fireEvent.press(screen.getByRole("button", { name: "Gå till formuläret" }))
  expect(mockOpenGiveaway).toHaveBeenCalledTimes(1)
  pass(2300)
  expect(closeArea()).toBeNull()
  // Now at 2400 ms, past the 2340 from which the close area exists.
  pass(100)
  fireEvent.press(closeArea()!)
  expect(onDismiss).toHaveBeenCalledTimes(1)
})

test("stays where nobody waits for its end", () => {
  celebrate()
  // Long past every step, so the absent close area is due to the missing callback.
  pass(10_000)
  expect(closeArea()).toBeNull()
})
