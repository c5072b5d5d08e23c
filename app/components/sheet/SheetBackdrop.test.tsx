/*
 * Draws the backdrop within a hand-made sheet context and checks that both a press and an
 * accessibility tap close the sheet.
 */
import type { Context } from "react"
import { fireEvent, render, screen } from "@testing-library/react-native"
import { makeMutable } from "react-native-reanimated"
import { ThemeWrapper } from "../ThemeWrapper"
import { SheetBackdrop } from "./SheetBackdrop"

jest.unmock("@gorhom/bottom-sheet")
/**
 * The real context object is needed: the backdrop's hook finds `close` only in the very one it
 * reads.
 */
const { BottomSheetContext } = jest.requireActual<{ BottomSheetContext: Context<object | null> }>(
  "@gorhom/bottom-sheet/lib/commonjs/contexts",
)

test("closes the sheet for VoiceOver, which would press the middle of the screen instead", () => {
  const close = jest.fn()
  // Index 0 is where the backdrop has fully appeared.
  const place = { animatedIndex: makeMutable(0), animatedPosition: makeMutable(0) }
  render(
    <BottomSheetContext.Provider value={{ close }}>
      <SheetBackdrop {...place} />
    </BottomSheetContext.Provider>,
    { wrapper: ThemeWrapper },
  )
  const backdrop = screen.getByRole("button", { name: "Close" })
  fireEvent.press(backdrop)
  fireEvent(backdrop, "accessibilityTap")
  // Once for the press and once for the accessibility tap.
  expect(close).toHaveBeenCalledTimes(2)
})
