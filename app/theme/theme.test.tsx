/*
 * Renders text under the real theme: without a variant it takes `defaults`, and a `color` prop
 * beats the variant's own colour.
 */
import { createText, ThemeProvider } from "@shopify/restyle"
import { render, screen } from "@testing-library/react-native"

import { theme, type Theme } from "./theme"

const Text = createText<Theme>()

test("draws text in the body face unless it says otherwise", () => {
  render(
    <ThemeProvider theme={theme}>
      <Text>plain</Text>
      <Text variant="buttonMd" color="textAlert">
        button
      </Text>
    </ThemeProvider>,
  )

  expect(screen.getByText("plain")).toHaveStyle({
    fontFamily: "RobotoFlex-Body",
    fontSize: 16,
    lineHeight: 25.6,
    color: "#111217",
  })
  // The box keeps the 25.6 of body text though the line is only 21 high, and `textAlert` replaces
  // the variant's `textPrimary`.
  expect(screen.getByText("button")).toHaveStyle({
    fontFamily: "RobotoFlex-Button",
    lineHeight: 21,
    height: 25.6,
    textAlignVertical: "center",
    color: "#C53030",
  })
})
