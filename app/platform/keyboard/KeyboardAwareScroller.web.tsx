import { ScrollView } from "react-native"
import type { KeyboardAwareScrollerProps } from "./KeyboardAwareScroller"

/** Browsers bring the focused field into view by themselves. */
export const KeyboardAwareScroller = ({ bottomOffset: _, ...rest }: KeyboardAwareScrollerProps) => (
  <ScrollView {...rest} />
)
