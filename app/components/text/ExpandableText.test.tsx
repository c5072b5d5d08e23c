/*
 * Checks when a text is cut, with layout events sent by hand since Jest lays nothing out. Heights
 * of 40 shown and 60 in full mean that the text is cut; 40 and 40 mean that it fits.
 */
import { fireEvent, render, screen } from "@testing-library/react-native"
import { ThemeWrapper } from "../ThemeWrapper"
import { ExpandableText } from "./ExpandableText"

const LONG = "Doors open at six.\n\nDinner is at seven.\n"
const draw = (text: string) => (
  <ExpandableText testID="text" numberOfLines={2}>
    {text}
  </ExpandableText>
)

const measure = (shownHeight: number, fullHeight: number) => {
  // While it measures, the component draws the text twice: first the full copy, hidden from screen
  // readers, then the one shown. Both are needed here, in this order.
  const [full, shown] = screen.getAllByText(/Doors/, { includeHiddenElements: true })
  // The event climbs from the text to the box around it, which has the `onLayout`.
  const layOut = (text: typeof full, height: number) =>
    fireEvent(text!, "layout", { nativeEvent: { layout: { height } } })
  layOut(shown, shownHeight)
  layOut(full, fullHeight)
}
const open = (shownHeight: number, fullHeight: number) => {
  render(draw(LONG), { wrapper: ThemeWrapper })
  measure(shownHeight, fullHeight)
}
const text = () => screen.getByText(/Doors/).props.children

test("a cut text has no blank line to end in, and is whole once it is unfolded", () => {
  open(40, 60)
  expect(text()).toBe("Doors open at six.\nDinner is at seven.")
  fireEvent.press(screen.getByRole("button", { name: "See more" }))
  expect(text()).toBe("Doors open at six.\n\nDinner is at seven.\n")
})

test("a text that fits without its blank lines is shown whole", () => {
  open(40, 40)
  expect(text()).toBe("Doors open at six.\n\nDinner is at seven.\n")
  expect(screen.queryByRole("button")).toBeNull()
})

test("a text that changes is measured again", () => {
  open(40, 60)
  // The text is the key of the measured part, so a new text mounts it afresh, with both copies
  // there to measure again.
  screen.rerender(draw("Doors open at six."))
  measure(20, 20)
  expect(screen.queryByRole("button")).toBeNull()
  screen.rerender(draw(LONG))
  measure(40, 60)
  screen.getByRole("button", { name: "See more" })
})
