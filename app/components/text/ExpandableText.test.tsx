import { fireEvent, render, screen } from "@testing-library/react-native"
import { ThemeWrapper } from "../ThemeWrapper"
import { ExpandableText } from "./ExpandableText"

const open = (shownHeight: number, fullHeight: number) => {
  render(
    <ExpandableText testID="text" numberOfLines={2}>
      {"Doors open at six.\n\nDinner is at seven.\n"}
    </ExpandableText>,
    { wrapper: ThemeWrapper },
  )
  const [full, shown] = screen.getAllByText(/Doors/, { includeHiddenElements: true })
  const measure = (text: typeof full, height: number) =>
    fireEvent(text!, "layout", { nativeEvent: { layout: { height } } })
  measure(shown, shownHeight)
  measure(full, fullHeight)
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
