import { ScrollView } from "react-native"

/** Browsers bring the focused field into view by themselves. */
export const KeyboardAwareScroller = ScrollView
