import { View } from "react-native"
import type { TouchAreaProps } from "./TouchAreaProps"

/** Browsers know no `hitSlop`: an empty child that stands out over the edges takes the presses there. */
export const TouchArea = ({ hitSlop }: TouchAreaProps) => {
  const {
    top = 0,
    right = 0,
    bottom = 0,
    left = 0,
  } = typeof hitSlop === "number" ? { top: hitSlop, right: hitSlop, bottom: hitSlop, left: hitSlop } : hitSlop
  return <View style={{ position: "absolute", top: -top, right: -right, bottom: -bottom, left: -left }} />
}
