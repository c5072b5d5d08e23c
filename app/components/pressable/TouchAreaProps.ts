import type { PressableProps } from "react-native"

export type TouchAreaProps = { hitSlop: NonNullable<PressableProps["hitSlop"]> }
