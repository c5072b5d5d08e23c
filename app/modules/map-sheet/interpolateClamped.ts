/*
 * Maps a value between ranges, holding the end outputs outside the input range.
 */
import { Extrapolation, interpolate } from "react-native-reanimated"

export const interpolateClamped = (value: number, input: readonly number[], output: readonly number[]) => {
  "worklet"
  return interpolate(value, input, output, Extrapolation.CLAMP)
}
