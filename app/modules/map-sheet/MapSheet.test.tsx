import { act, render } from "@testing-library/react-native"
import { useState } from "react"
import type { BottomSheetProps } from "@gorhom/bottom-sheet"
import { ThemeWrapper } from "@/components/ThemeWrapper"
import { MapSheet } from "./MapSheet"
import { useSheetProgress } from "./useSheetProgress"

const mockSheet = { snapToIndex: jest.fn(), close: jest.fn() }
let mockEvents: Required<Pick<BottomSheetProps, "onAnimate" | "onChange">>
jest.mock("@/platform/bottomSheet/bottomSheet", () => {
  const { forwardRef, useImperativeHandle } = require("react")
  return {
    BottomSheet: forwardRef((props: typeof mockEvents, ref: React.Ref<object>) => {
      useImperativeHandle(ref, () => mockSheet)
      mockEvents = props
      return null
    }),
  }
})

const onDismiss = jest.fn()
let pressPin: () => void
let isClosing: boolean

const Host = () => {
  const [willDismiss, setWillDismiss] = useState(false)
  pressPin = () => setWillDismiss(false)
  isClosing = willDismiss
  return (
    <MapSheet
      label="Kvarnby Banken"
      snapPoints={[500, 700]}
      progress={useSheetProgress()}
      willDismiss={willDismiss}
      onWillDismiss={() => setWillDismiss(true)}
      onDismiss={onDismiss}
    />
  )
}

test("opens again when a pin is pressed while it closes", () => {
  render(<Host />, { wrapper: ThemeWrapper })
  act(() => mockEvents.onAnimate(-1, 0, 800, 300))
  expect(isClosing).toBe(false)

  act(() => mockEvents.onAnimate(0, -1, 300, 800))
  expect(isClosing).toBe(true)
  act(() => pressPin())
  expect(mockSheet.snapToIndex.mock.calls).toEqual([[0]])
  expect(onDismiss).not.toHaveBeenCalled()

  act(() => mockEvents.onAnimate(0, -1, 300, 800))
  act(() => mockEvents.onChange(-1, 800, 0))
  expect(onDismiss).toHaveBeenCalledTimes(1)
  expect(mockSheet.snapToIndex).toHaveBeenCalledTimes(1)
})
