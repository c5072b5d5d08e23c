/*
 * Checks that a button reports its presses, takes none while disabled or loading, and holds its
 * measures and colours against the caller's style.
 */
import { StyleSheet } from "react-native"
import { fireEvent, render, screen, userEvent } from "@testing-library/react-native"
import { colors } from "@/theme/ThemeIndex"
import { ThemeWrapper } from "../ThemeWrapper"
import { Button, type ButtonProps } from "./Button"

/**
 * Finds the button by the name "Buy", so each test has to pass that text; while loading, the name
 * can only come from the accessible label, as the text is not drawn.
 */
const draw = (props: ButtonProps) => {
  const onPress = jest.fn()
  const onPressIn = jest.fn()
  render(<Button {...{ onPress, onPressIn }} {...props} />, { wrapper: ThemeWrapper })
  return { onPress, onPressIn, button: screen.getByRole("button", { name: "Buy" }) }
}

test("is pressed", async () => {
  const { button, onPress, onPressIn } = draw({ text: "Buy" })
  await userEvent.press(button)
  expect(onPressIn).toHaveBeenCalledTimes(1)
  expect(onPress).toHaveBeenCalledTimes(1)
})

// The last case makes sure that an explicit `disabled: false` does not let touches through while
// loading.
test.each([{ disabled: true }, { loading: true }, { loading: true, disabled: false }])(
  "takes no touches while %o, and keeps its name",
  (state) => {
    const { button, onPress, onPressIn } = draw({ text: "Buy", ...state })
    fireEvent.press(button)
    fireEvent(button, "pressIn")
    expect(onPress).not.toHaveBeenCalled()
    expect(onPressIn).not.toHaveBeenCalled()
    expect(button).toBeDisabled()
  },
)

test("keeps its size and its colours whatever the caller's style", () => {
  const { button } = draw({
    text: "Buy",
    variant: "secondary",
    disabled: true,
    style: { backgroundColor: "red", borderRadius: 3 },
  })
  // The caller's radius wins, but the red background gives way to the variant's.
  expect(StyleSheet.flatten(button.props.style)).toMatchObject({
    minHeight: 48,
    minWidth: 169,
    borderRadius: 3,
    backgroundColor: colors.buttonSecondaryBackground,
  })
})
