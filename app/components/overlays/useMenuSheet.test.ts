/*
 * Runs useMenuSheet against a mocked sheet and plays the sheet's events by hand. The tests cover
 * menus that replace each other, a menu opened by an item, a menu cleared early and a double
 * press.
 */
import { act, renderHook } from "@testing-library/react-native"
import type { MenuConfiguration } from "@/components/menu/MenuConfiguration"
import { useMenuSheet } from "./useMenuSheet"

/**
 * The hook tells menus apart by identity, so each call gives a different menu although the
 * contents are alike.
 */
const createMenu = (): MenuConfiguration => ({ items: [], onDismiss: jest.fn() })

/** Stands in for the sheet: it tells when it starts to slide away, and when it is gone. */
const setUp = () => {
  const sheet = { present: jest.fn(), dismiss: jest.fn() }
  const onClosed = jest.fn()
  const { result, rerender } = renderHook(
    ({ held }: { held?: MenuConfiguration }) => {
      const menuSheet = useMenuSheet(held, onClosed)
      // Set during the render, because the hook's effect calls present right after it.
      Object.assign(menuSheet.sheetRef, { current: sheet })
      return menuSheet
    },
    { initialProps: {} },
  )
  return {
    sheet,
    onClosed,
    hold: (held?: MenuConfiguration) => rerender({ held }),
    // Position 0 is any place but the closed one, -1, which the hook would ignore here.
    appear: () => act(() => result.current.onChange(0)),
    shown: () => result.current.shown,
    close: () => {
      let hasClosed = false
      act(() => {
        // act doesn't hand back what its callback returns, so the answer is carried out in a
        // variable.
        hasClosed = result.current.close()
      })
      return hasClosed
    },
    startSliding: () => act(() => result.current.onAnimate(0, -1)),
    endSliding: () => act(() => result.current.onDismiss()),
  }
}

test("presents the sheet once for menus that replace each other, and tells the last one that it closes", () => {
  const { sheet, onClosed, hold, appear, shown, startSliding, endSliding } = setUp()
  const [first, second] = [createMenu(), createMenu()]
  hold(first)
  appear()
  // The phase stays open, so the effect that presents doesn't run again and only the content
  // changes.
  hold(second)
  expect(shown()).toBe(second)
  expect(sheet.present).toHaveBeenCalledTimes(1)

  startSliding()
  // The repeated event must not tell the menu a second time.
  startSliding()
  endSliding()
  expect(first.onDismiss).not.toHaveBeenCalled()
  expect(second.onDismiss).toHaveBeenCalledTimes(1)
  expect(onClosed).toHaveBeenCalledWith(second)
})

test("shows the menu that an item opens after the item's own has slid away", () => {
  const { sheet, onClosed, hold, appear, shown, close, startSliding, endSliding } = setUp()
  const [first, second] = [createMenu(), createMenu()]
  hold(first)
  appear()
  close()
  // The first menu is closing, so the second is held but not yet shown.
  hold(second)
  expect(sheet.dismiss).toHaveBeenCalledTimes(1)
  startSliding()
  expect(shown()).toBe(first)

  // Back in the closed phase, the hook finds the second menu still held and presents again.
  endSliding()
  expect(first.onDismiss).toHaveBeenCalledTimes(1)
  expect(second.onDismiss).not.toHaveBeenCalled()
  expect(onClosed).toHaveBeenCalledWith(first)
  expect(shown()).toBe(second)
  expect(sheet.present).toHaveBeenCalledTimes(2)
})

test("closes without a word to the menu when somebody has cleared it, even before it appeared", () => {
  const { sheet, hold, appear, startSliding, endSliding } = setUp()
  const menu = createMenu()
  hold(menu)
  hold(undefined)
  // The sheet hasn't appeared yet, so the dismissal waits for the event that appear sends.
  expect(sheet.dismiss).not.toHaveBeenCalled()
  appear()
  startSliding()
  endSliding()
  expect(sheet.dismiss).toHaveBeenCalledTimes(1)
  expect(menu.onDismiss).not.toHaveBeenCalled()
})

test("closes once, so that a double press acts once", () => {
  const { hold, appear, close, endSliding } = setUp()
  hold(createMenu())
  appear()
  // The first call has moved the phase to closing before the second one reads it.
  expect([close(), close()]).toEqual([true, false])
  endSliding()
  hold(createMenu())
  expect(close()).toBe(true)
})
