import { render, screen } from "@testing-library/react-native"
import { ThemeWrapper } from "../ThemeWrapper"
import { Body } from "./Body"

// Jest's own leaves out the role that a text gets by taking presses.
jest.unmock("react-native/Libraries/Text/Text")

test("of a text that unfolds by a press, only the addresses are links", () => {
  render(<Body text="Sign up at www.kivo.example/dinner by Friday" />, { wrapper: ThemeWrapper })
  expect(screen.getByRole("link").children).toEqual(["kivo.example/dinner"])
})
