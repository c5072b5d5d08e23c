import type { PressableProps } from "react-native"

export type TouchAreaProps = {
  hitSlop: NonNullable<PressableProps["hitSlop"]>
  /** Of the pressable that it widens. */
  borderWidth: number
}
