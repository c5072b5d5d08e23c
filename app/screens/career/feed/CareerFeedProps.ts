import type { SharedValue } from "react-native-reanimated"

/** What the career tab gives to its list. */
export type CareerFeedProps = {
  /** Whether the list is shown, rather than the map. */
  isVisible: boolean
  /** The list keeps its scroll offset here. */
  y: SharedValue<number>
  onContentSizeChange: (width: number, height: number) => void
}
