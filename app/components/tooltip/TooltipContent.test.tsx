/*
 * Checks which user actions a tooltip's bubble records, and that both its timeout and a tap call
 * onDismiss.
 */
import { act, screen, userEvent } from "@testing-library/react-native"
import { showTestScreen } from "@/utils/navigation/showTestScreen"
import { logger } from "@/utils/logger/LoggerIndex"
import { ThemeWrapper } from "../ThemeWrapper"
import { TooltipContent } from "./TooltipContent"

const record = jest.spyOn(logger, "recordUserAction").mockReturnValue()
/**
 * Emptying the list of calls makes each check see just the actions since the one before.
 */
const actions = () => record.mock.calls.splice(0).map(([action]) => action)

test("records that it is seen and tapped away, and goes by itself after its time", async () => {
  jest.useFakeTimers()
  const onDismiss = jest.fn()
  showTestScreen(() => (
    <ThemeWrapper>
      <TooltipContent text="Tap <f>here</f>" recordId="hint" timeout={3000} onDismiss={onDismiss} />
    </ThemeWrapper>
  ))
  expect(actions()).toEqual(["view_hint"])

  act(() => jest.advanceTimersByTime(3000))
  expect(onDismiss).toHaveBeenCalledTimes(1)
  expect(actions()).toEqual([])

  // The mocked onDismiss leaves the bubble mounted, so it can still be tapped. The user's own
  // waits have to move the fake clock.
  await userEvent.setup({ advanceTimers: jest.advanceTimersByTime }).press(screen.getByText("here"))
  expect(onDismiss).toHaveBeenCalledTimes(2)
  expect(actions()).toEqual(["dismiss_hint"])
  jest.useRealTimers()
})
