import type { ReactNode, Ref } from "react"
import type { NativeSyntheticEvent, StyleProp, ViewStyle } from "react-native"

/** `position` is the page at the left edge, `offset` the share of the way from it to the next. */
export type PageScroll = { position: number; offset: number }

export type PagerHandle = { setPage: (index: number) => void }

export type PagerViewProps = {
  ref?: Ref<PagerHandle>
  /** One view for each page, with a key. */
  children: ReactNode
  style?: StyleProp<ViewStyle>
  initialPage?: number
  onPageScroll?: (event: NativeSyntheticEvent<PageScroll>) => void
  /** A page has come to rest. */
  onPageSelected?: (event: NativeSyntheticEvent<{ position: number }>) => void
}
