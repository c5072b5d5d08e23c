/*
 * Renders the text components inside the theme and checks what comes out: which content wins, the
 * styles once flattened, and what is handed to the announcer. The announcer is a mock for all
 * tests here, so its recorded calls are shared and have to be cleared before a test counts them.
 */
import { StyleSheet } from "react-native"
import { render, screen } from "@testing-library/react-native"
import { announce } from "@/platform/announcement/announce"
import { colors } from "@/theme/ThemeIndex"
import { ThemeWrapper } from "../ThemeWrapper"
import { AnimatedText } from "./AnimatedText"
import { EmojiText } from "./EmojiText"
import { Text, type TextProps } from "./Text"

jest.mock("@/platform/announcement/announce", () => ({ announce: jest.fn() }))

/**
 * Styles may arrive nested in arrays, so they are merged into one object before single properties
 * are compared.
 */
const styleOf = (text: string) => StyleSheet.flatten(screen.getByText(text).props.style)

test("shows the translation before the text, and the text before the children", () => {
  render(
    <>
      <Text tx="button.cancel" text="text" />
      <Text testID="empty" text="">
        children
      </Text>
      <AnimatedText text="">animated children</AnimatedText>
    </>,
    { wrapper: ThemeWrapper },
  )
  screen.getByText("Cancel")
  // Text falls back on its children only for null or undefined, so an empty text still wins over
  // them. The animated text below does show its children then.
  expect(screen.getByTestId("empty")).toHaveTextContent("")
  screen.getByText("animated children")
})

// A limit of 1 sets the spacing to 0 unless the caller gave one. A limit of 0 counts as no limit,
// so the variant keeps its 2.17.
test.each<[string, TextProps, number]>([
  ["a variant's own spacing", { variant: "displayXs" }, 2.17],
  ["none with a line limit", { variant: "displayXs", numberOfLines: 1 }, 0],
  ["the caller's with a line limit", { variant: "displayXs", numberOfLines: 1, letterSpacing: 1 }, 1],
  ["a variant's own with the limit 0", { variant: "displayXs", numberOfLines: 0 }, 2.17],
])("spaces letters by %s", (_, props, letterSpacing) => {
  render(<Text {...props} text="Kivo" />, { wrapper: ThemeWrapper })
  expect(styleOf("Kivo")).toMatchObject({ letterSpacing })
})

test("draws a text without a variant in the default style", () => {
  render(<Text text="Kivo" />, { wrapper: ThemeWrapper })
  expect(styleOf("Kivo")).toMatchObject({
    fontFamily: "RobotoFlex-Body",
    fontSize: 16,
    lineHeight: 25.6,
    color: "#111217",
  })
})

test.each([
  ["Hej 👋 du", ["👋"]],
  ["🇸🇪 and 7️⃣ ✅", ["🇸🇪", "7️⃣", "✅"]],
  ["[plain] 7#", []],
])("draws the emoji of %s in the system's font", (text, emoji) => {
  render(<EmojiText testID="text" text={text} color="textAlert" />, { wrapper: ThemeWrapper })
  expect(screen.getByTestId("text")).toHaveTextContent(text)
  const style = { fontFamily: "System", color: colors.textAlert }
  emoji.forEach((one) => expect(styleOf(one)).toMatchObject(style))
})

test.each<[string, TextProps, string[]]>([
  ["an alert", { role: "alert" }, ["1", "2"]],
  ["a live text, once it changes", { "aria-live": "polite" }, ["2"]],
  ["no other text", {}, []],
])("phones read out %s", (_, props, told) => {
  // Drops the calls of earlier rows, which would be counted in this one.
  jest.mocked(announce).mockClear()
  const { rerender } = render(<Text {...props} text="1" />, { wrapper: ThemeWrapper })
  // An alert is read at "1" and again at "2", a live text only now that it has changed.
  rerender(<Text {...props} text="2" />)
  expect(jest.mocked(announce).mock.calls.flat()).toEqual(told)
})
