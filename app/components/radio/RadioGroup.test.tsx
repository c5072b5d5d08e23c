/*
 * Checks which presses a radio group reports and what it tells screen readers. `draw` sets up
 * three options, one with a press handler of the test's choice and one disabled, and `press` finds
 * them by their spoken names. The tests share one `onValueChange` mock, so it is cleared before
 * each.
 */
import { render, screen, userEvent } from "@testing-library/react-native"
import { ThemeWrapper } from "../ThemeWrapper"
import { RadioGroup } from "./RadioGroup"
import type { RadioPressEvent } from "./RadioOption"

const onValueChange = jest.fn()

const draw = (onPress?: (event: RadioPressEvent) => void, selectedValue = "") =>
  render(
    <RadioGroup
      options={[
        { value: "", label: "Any" },
        { value: "near", label: "Near", onPress },
        { value: "far", label: "Far", disabled: true },
      ]}
      selectedValue={selectedValue}
      onValueChange={onValueChange}
    />,
    { wrapper: ThemeWrapper },
  )
const press = (name: string) => userEvent.press(screen.getByRole("radio", { name }))

beforeEach(() => onValueChange.mockClear())

test("lets an option hold its selection back until it is ready", async () => {
  // Replaced by the handler during the press. If that never ran, calling this would do nothing and
  // the last expectation would fail.
  let later = () => {}
  // Both functions are taken out of the event, so they have to work without it, and `runDefault`
  // even after the handler has returned.
  draw(({ preventDefault, runDefault }) => {
    preventDefault()
    later = runDefault
  })
  await press("Near")
  expect(onValueChange).not.toHaveBeenCalled()
  later()
  expect(onValueChange).toHaveBeenCalledWith("near")
})

test("selects an option at once whose handler only prevents it later", async () => {
  draw(async ({ preventDefault }) => {
    // Ends the part of the handler that runs within the press, so `preventDefault` comes too late
    // to hold the selection back.
    await Promise.resolve()
    preventDefault()
  })
  await press("Near")
  expect(onValueChange).toHaveBeenCalledWith("near")
})

test("reports the selected option again, and never a disabled one", async () => {
  draw(undefined, "near")
  await press("Near")
  await press("Far")
  // Comparing the whole list of calls also shows that the disabled option added none.
  expect(onValueChange.mock.calls).toEqual([["near"]])
})

test("tells screen readers what an option has to add", () => {
  render(<RadioGroup options={[{ value: "near", label: "Near", helperText: "Within 5 km" }]} />, {
    wrapper: ThemeWrapper,
  })
  // Asks for the label before the helper text, and leaves open what stands between them.
  screen.getByRole("radio", { name: /Near.*Within 5 km/ })
})

test("shows nothing selected while the value is empty", () => {
  draw()
  screen.getAllByRole("radio").forEach((option) => expect(option).not.toBeChecked())
})
