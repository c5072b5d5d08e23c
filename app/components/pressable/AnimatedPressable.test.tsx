import { render, screen } from "@testing-library/react-native"
import type { ComponentType } from "react"
import { ThemeWrapper } from "../ThemeWrapper"
import { AnimatedPressable } from "./AnimatedPressable"

// On phones, an animated component gets the end of each animation as props of its own: here from the start.
jest.mock("react-native-reanimated", () => {
  const actual = jest.requireActual("react-native-reanimated")
  const settle = (Component: ComponentType<object>) => (props: object) => (
    <Component {...props} {...{ backgroundColor: "rgba(1, 2, 3, 1)" }} />
  )
  return { ...actual, __esModule: true, default: { ...actual.default, createAnimatedComponent: settle } }
})

test("an animation may end with a colour that the theme doesn't know", () => {
  render(<AnimatedPressable backgroundColor="background" onPress={() => {}} />, { wrapper: ThemeWrapper })
  expect(screen.getByRole("button")).toBeTruthy()
})
