import type { Ref } from "react"
import type { ScrollView, ScrollViewProps } from "react-native"
import { KeyboardAwareScrollView, type KeyboardAwareScrollViewRef } from "react-native-keyboard-controller"

export type KeyboardAwareScrollerProps = ScrollViewProps & {
  ref?: Ref<ScrollView>
  /** The room between the focused field and the keyboard. */
  bottomOffset?: number
}

/** Scrolls the focused field clear of the keyboard. */
export const KeyboardAwareScroller = ({ ref, ...rest }: KeyboardAwareScrollerProps) => (
  <KeyboardAwareScrollView ref={ref as Ref<KeyboardAwareScrollViewRef>} {...rest} />
)
