/*
 * Covers the input's placeholder, its clear button and the order in which the helper line chooses
 * its text. `OwnedInput` holds the value as a parent would, so a clear shows in the field as well
 * as in the callback.
 */
import { render, screen, userEvent } from "@testing-library/react-native"
import { useState } from "react"
import { ThemeWrapper } from "../ThemeWrapper"
import { HelperText } from "./HelperText"
import { Input, type InputProps } from "./Input"

const onChangeText = jest.fn()

const OwnedInput = ({ value: firstValue, ...rest }: InputProps) => {
  // The `value` prop counts on mount alone, as with any initial state; a rerender with another one
  // changes nothing.
  const [value, setValue] = useState(firstValue)
  const change = (text: string) => {
    onChangeText(text)
    setValue(text)
  }
  // `rest` comes last, so an `onChangeText` passed by a test would replace `change` and cut off
  // the state.
  return <Input value={value} onChangeText={change} {...rest} />
}

test("shows no placeholder beside a label", () => {
  render(<OwnedInput label="Name" placeholder="Ada" />, { wrapper: ThemeWrapper })
  expect(screen.queryByPlaceholderText("Ada")).toBeNull()
  screen.rerender(<OwnedInput placeholder="Ada" />)
  screen.getByPlaceholderText("Ada")
})

test("is cleared while it holds a text", async () => {
  render(<OwnedInput label="Name" value="Ada" />, { wrapper: ThemeWrapper })
  await userEvent.press(screen.getByRole("button", { name: "Clear" }))
  // The mock is shared by the whole file, so the check looks at the latest call.
  expect(onChangeText).toHaveBeenLastCalledWith("")
  expect(screen.getByLabelText("Name")).toHaveDisplayValue("")
  expect(screen.queryByRole("button", { name: "Clear" })).toBeNull()
})

test("shows an error in place of the helping line", () => {
  // Each step takes props away: the error beats both helping texts, then the key beats the plain
  // text, and with nothing given nothing is drawn.
  render(<HelperText error="Wrong" helperTx="button.cancel" helperText="text" />, { wrapper: ThemeWrapper })
  screen.getByText("Wrong")
  screen.rerender(<HelperText helperTx="button.cancel" helperText="text" />)
  screen.getByText("Cancel")
  screen.rerender(<HelperText />)
  expect(screen.toJSON()).toBeNull()
})
