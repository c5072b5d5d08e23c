/*
 * Checks how the sheet handles a dismissal that is taken back. The native sheet is replaced by a
 * plain view that exposes its callbacks, so the test plays the sheet's movements by hand and
 * changes `willDismiss` as an owner would.
 */
import { act, render, screen } from "@testing-library/react-native"
import { ThemeWrapper } from "@/components/ThemeWrapper"
import { MapSheet } from "./MapSheet"
import { useSheetProgress } from "./useSheetProgress"

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use only outer variables whose
 * names begin with "mock".
 */
const mockSheet = { snapToIndex: jest.fn() }
jest.mock("@/platform/bottomSheet/bottomSheet", () => {
  const { createElement, forwardRef, useImperativeHandle } = require("react")
  const { View } = require("react-native")
  const BottomSheet = forwardRef(({ onAnimate, onClose }: object & Record<string, unknown>, ref: never) => {
    // Whatever `MapSheet` calls through its ref lands on this one object, where the calls are
    // counted.
    useImperativeHandle(ref, () => mockSheet)
    return createElement(View, { testID: "sheet", onAnimate, onClose })
  })
  return { BottomSheet }
})

const onWillDismiss = jest.fn()
const onDismiss = jest.fn()

const Subject = ({ willDismiss }: { willDismiss: boolean }) => (
  <MapSheet
    label="Kvarnby Banken"
    snapPoints={[500, 700]}
    progress={useSheetProgress()}
    {...{ willDismiss, onWillDismiss, onDismiss }}
  />
)

test("opens again when a pin is pressed while it closes", () => {
  const { rerender } = render(<Subject willDismiss={false} />, { wrapper: ThemeWrapper })
  // Index -1 is the closed sheet and 0 the low position, so `moveTo(0, -1)` is the start of
  // closing.
  const moveTo = (from: number, to: number) =>
    act(() => screen.getByTestId("sheet").props.onAnimate(from, to))
  moveTo(-1, 0)
  expect(onWillDismiss).not.toHaveBeenCalled()

  moveTo(0, -1)
  expect(onWillDismiss).toHaveBeenCalledTimes(1)
  rerender(<Subject willDismiss />)
  expect(mockSheet.snapToIndex).not.toHaveBeenCalled()
  // Taken back before `onClose`, so the sheet has to return to index 0.
  rerender(<Subject willDismiss={false} />)
  expect(mockSheet.snapToIndex.mock.calls).toEqual([[0]])

  // This time the sheet closes completely before the flag is taken back, so it must not open
  // again.
  moveTo(0, -1)
  rerender(<Subject willDismiss />)
  act(() => screen.getByTestId("sheet").props.onClose())
  rerender(<Subject willDismiss={false} />)
  expect(onDismiss).toHaveBeenCalledTimes(1)
  // The one call is still that of the first half, as the mock isn't cleared in between.
  expect(mockSheet.snapToIndex).toHaveBeenCalledTimes(1)
})
