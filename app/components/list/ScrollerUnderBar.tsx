/*
 * Puts an infinite scroller beneath a bar that covers its top, and keeps others informed of its
 * scrolling. The bar's height becomes the top padding and the offset of the refresh indicator, so
 * neither starts out hidden. The heights of content and viewport go to `useExtraPadding`, whose
 * result pads the bottom, while the scroll offset is kept in the caller's `y`.
 */
import { useScrollToTop } from "@react-navigation/native"
import { observer } from "mobx-react-lite"
import type { SharedValue } from "react-native-reanimated"
import { useExtraPadding } from "@/hooks/sliding-bar/useExtraPadding"
import { useListOffset } from "@/hooks/sliding-bar/useListOffset"
import { EXTENSION_HEIGHT } from "@/theme/ThemeIndex"
import { VIEWABILITY_CONFIG } from "@/utils/records/viewabilityConfig"
import type { ListEntry } from "./getListKey"
import { InfiniteScroller, type InfiniteScrollerProps } from "./InfiniteScroller"

/** What `useSlidingBar` wants to know of the list. */
export type ScrollReports = {
  /** The list keeps its scroll offset here. */
  y: SharedValue<number>
  onContentSizeChange: (width: number, height: number) => void
}

/**
 * Leaves out `ref`, because the component needs the list's reference for itself.
 */
export type ScrollerUnderBarProps<Item extends ListEntry> = ScrollReports &
  Omit<InfiniteScrollerProps<Item>, "ref" | keyof ScrollReports> & { hasBar?: boolean }

const ScrollerUnderBarBase = <Item extends ListEntry>({
  hasBar = true,
  y,
  onContentSizeChange,
  emptyState,
  ...rest
}: ScrollerUnderBarProps<Item>) => {
  const barHeight = hasBar ? EXTENSION_HEIGHT : 0
  const { extraPadding, setContentHeight, setScrollViewHeight } = useExtraPadding()
  const { listRef, ref } = useListOffset<Item>(y)
  useScrollToTop(listRef)

  // `rest` comes last, so a caller can replace what stands before it; a `contentContainerStyle` of
  // its own would take away the room for the bar.
  return (
    <InfiniteScroller
      ref={ref}
      contentContainerStyle={{ paddingTop: barHeight, paddingBottom: hasBar ? extraPadding : 0 }}
      extendsToBottomEdge
      progressViewOffset={barHeight}
      emptyState={{ ...emptyState, style: { marginBottom: barHeight } }}
      onContentSizeChange={(width, height) => {
        // Both need the height: the caller for its bar, and the padding hook for its sum.
        onContentSizeChange(width, height)
        setContentHeight(height)
      }}
      onLayout={({ nativeEvent }) => setScrollViewHeight(nativeEvent.layout.height)}
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
      removeClippedSubviews
      removeSeparator
      scrollEventThrottle={16}
      viewabilityConfig={VIEWABILITY_CONFIG}
      {...rest}
    />
  )
}

/** The list of a main tab, with room for the filter bar that floats over its top. */
export const ScrollerUnderBar = observer(ScrollerUnderBarBase) as typeof ScrollerUnderBarBase
