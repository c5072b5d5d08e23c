/*
 * Tests the select through its rendered field and rows, with a small owner component that holds
 * the value. Most tests press a row and look at what onValueChange received, what the field shows,
 * and whether the sheet was dismissed. The spy sits on the sheet's prototype, so it counts the
 * calls of whichever instance is drawn.
 */
import { act, fireEvent, screen, userEvent } from "@testing-library/react-native"
import { useState } from "react"
import { BottomSheetModal } from "@/platform/bottomSheet/bottomSheet"
import { showTestScreen } from "@/utils/navigation/showTestScreen"
import { ThemeWrapper } from "../ThemeWrapper"
import { Select, type SelectProps } from "./Select"

type Dinner = { key: string; title: string }

const dinners = [
  { key: "meat", title: "Three courses" },
  { key: "vegan", title: "Vegan" },
]
const onValueChange = jest.fn()
const dismiss = jest.spyOn(BottomSheetModal.prototype as { dismiss: () => void }, "dismiss")

/** Gives a function that changes the value as its owner would. */
const draw = (props: Partial<SelectProps<Dinner>> = {}) => {
  jest.clearAllMocks()
  // Each render of the owner puts its setter here, so the returned function can change the value
  // without a press.
  let change = (_value: unknown) => {}
  const Screen = () => {
    const [value, setValue] = useState<unknown>(dinners[0])
    change = setValue
    return (
      <ThemeWrapper>
        <Select
          label="Dinner"
          data={dinners}
          optionExtractor={({ key, title }) => ({ label: title, resolver: key })}
          selectedValue={value}
          onValueChange={(next) => {
            onValueChange(next)
            setValue(next)
          }}
          {...props}
        />
      </ThemeWrapper>
    )
  }
  showTestScreen(Screen)
  return (value: unknown) => act(() => change(value))
}
const field = () => screen.getByRole("combobox", { name: "Dinner" })
const press = (name: string) => userEvent.press(screen.getByRole("radio", { name }))

test("hands over the chosen item, and closes once it is taken over", async () => {
  draw()
  await userEvent.press(field())
  expect(dismiss).not.toHaveBeenCalled()
  await press("Vegan")
  expect(onValueChange).toHaveBeenCalledWith(dinners[1])
  expect(field()).toHaveAccessibilityValue({ text: "Vegan" })
  expect(dismiss).toHaveBeenCalledTimes(1)
})

test("keeps the choice of a double press, and can clear it once it is open again", async () => {
  draw()
  await press("Vegan")
  // This press lands on the row that is now selected, so the row sends null. It is ignored,
  // because "vegan" was chosen since the sheet last opened.
  await press("Vegan")
  expect(field()).toHaveAccessibilityValue({ text: "Vegan" })

  // Opening forgets the earlier choice, so the next press on the selected row does clear it.
  await userEvent.press(field())
  await press("Vegan")
  expect(onValueChange).toHaveBeenLastCalledWith(null)
})

test("closes no sheet that isn't open when its value changes elsewhere", () => {
  const change = draw()
  change(dinners[1])
  expect(field()).toHaveAccessibilityValue({ text: "Vegan" })
  expect(dismiss).not.toHaveBeenCalled()
})

test("stays open while the choice is not taken over", async () => {
  // The fixed prop overrides the owner's state: the choice is reported, but the selected option
  // stays "meat".
  draw({ selectedValue: "meat" })
  await press("Vegan")
  expect(dismiss).not.toHaveBeenCalled()
})

test("hands over the option's value where it has one", async () => {
  draw({ optionExtractor: ({ key, title }) => ({ label: title, resolver: key, value: `value of ${key}` }) })
  await press("Vegan")
  expect(onValueChange).toHaveBeenCalledWith("value of vegan")
})

test.each([
  [false, [[null]]],
  [true, []],
])("clears the choice by a second press, unless that is off: %s", async (disableUnselect, calls) => {
  draw({ disableUnselect })
  await press("Three courses")
  // Nothing has been chosen yet in this sheet, so the press on the selected row gives a single
  // null, or no call at all with disableUnselect.
  expect(onValueChange.mock.calls).toEqual(calls)
})

test("searches whatever the case, and shows all rows again", () => {
  jest.useFakeTimers()
  draw({ enableSearch: true })
  const search = (text: string) => {
    fireEvent.changeText(screen.getByPlaceholderText("Search..."), text)
    // The search field reports its text with a delay, which the fake timers skip.
    act(() => jest.advanceTimersByTime(350))
    return screen.getAllByRole("radio").map((row) => row.props.accessibilityLabel)
  }
  expect(search("VEG")).toEqual(["Vegan"])
  expect(search("")).toHaveLength(2)
  jest.useRealTimers()
})

test.each([{ disabled: true }, { data: [] }, { data: undefined }])("can't be opened with %o", (props) => {
  draw(props)
  expect(field()).toBeDisabled()
})
