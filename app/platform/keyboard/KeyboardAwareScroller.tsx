import type { ScrollViewProps } from "react-native"
import { KeyboardAwareScrollView } from "react-native-keyboard-controller"

/** Scrolls the focused field clear of the keyboard. */
export const KeyboardAwareScroller = (props: ScrollViewProps) => <KeyboardAwareScrollView {...props} />
