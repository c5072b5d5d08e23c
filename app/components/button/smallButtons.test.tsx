/*
 * Checks the small buttons through what they show and call: icon colours by state, touches without
 * an action, the delay of a text's action, and an empty list of buttons.
 */
import { act, fireEvent, render, renderHook, screen, userEvent } from "@testing-library/react-native"
import { ThemeWrapper } from "../ThemeWrapper"
import { ButtonStack } from "./ButtonStack"
import { IconButton } from "./IconButton"
import { PressableText } from "./PressableText"
import { useIconButtonColors } from "./useIconButtonColors"

const wrapper = ThemeWrapper
const atRest = { active: false, disabled: false, toggled: false, variant: "primary" } as const

// Each row is laid over `atRest`. Disabled wins over toggled, and a destructive button keeps its
// colour when toggled.
test.each([
  [{}, "icon"],
  [{ active: true }, "accentPrimary"],
  [{ toggled: true, disabled: true }, "iconDisabled"],
  [{ toggled: true, variant: "destructive" as const }, "iconAlert"],
])("colours the icon of a button that is %o", (state, color) => {
  const { result } = renderHook(() => useIconButtonColors({ ...atRest, ...state }))
  expect(result.current.iconColor).toBe(color)
})

test("takes no touches without an action", async () => {
  const onPressIn = jest.fn()
  render(<IconButton name="bookmark" toggled onPressIn={onPressIn} />, { wrapper })
  // The toggled bookmark is named "Saved". Without onPress its pointerEvents are "none", which
  // userEvent respects.
  await userEvent.press(screen.getByLabelText("Saved"))
  expect(onPressIn).not.toHaveBeenCalled()
})

test("lets the feedback of a text play before it acts, and not at all once it has gone", () => {
  jest.useFakeTimers()
  const onPress = jest.fn()
  render(<PressableText text="Terms" onPress={onPress} />, { wrapper })
  const press = () => fireEvent.press(screen.getByRole("link", { name: "Terms" }))

  press()
  expect(onPress).not.toHaveBeenCalled()
  // The action's delay must be no longer than 80 ms for this to pass.
  act(() => jest.advanceTimersByTime(80))
  expect(onPress).toHaveBeenCalledTimes(1)

  press()
  // Unmounting clears the timer that the second press has started, so the count stays at one.
  screen.unmount()
  jest.advanceTimersByTime(1000)
  expect(onPress).toHaveBeenCalledTimes(1)
  jest.useRealTimers()
})

test("draws no button for an empty list, whatever the single one is", () => {
  const primaryCta = { text: "Buy" }
  const { rerender } = render(<ButtonStack primaryCta={primaryCta} />, { wrapper })
  // Throws if the button is missing, so the null below can't come from a stack that never drew
  // one.
  screen.getByRole("button", { name: "Buy" })
  rerender(<ButtonStack buttons={[]} primaryCta={primaryCta} />)
  expect(screen.queryByRole("button")).toBeNull()
})
