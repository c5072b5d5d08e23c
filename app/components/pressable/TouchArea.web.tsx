import { View } from "react-native"
import type { TouchAreaProps } from "./TouchAreaProps"

/** Browsers know no `hitSlop`: an empty child that stands out over the edges takes the presses there. */
export const TouchArea = ({ hitSlop, borderWidth }: TouchAreaProps) => {
  const {
    top = 0,
    right = 0,
    bottom = 0,
    left = 0,
  } = typeof hitSlop === "number" ? { top: hitSlop, right: hitSlop, bottom: hitSlop, left: hitSlop } : hitSlop
  // It is placed from within the border.
  const reach = (margin: number) => -margin - borderWidth
  return (
    <View
      style={{
        position: "absolute",
        top: reach(top),
        right: reach(right),
        bottom: reach(bottom),
        left: reach(left),
      }}
    />
  )
}
