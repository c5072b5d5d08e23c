import type { ReactElement } from "react"
import { observer } from "mobx-react-lite"
import { useScrollToTop } from "@react-navigation/native"
import type { ListEntry } from "@/components/list/getListKey"
import { InfiniteScroller, type InfiniteScrollerProps } from "@/components/list/InfiniteScroller"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { EXTENSION_HEIGHT } from "@/theme/ThemeIndex"
import { VIEWABILITY_CONFIG } from "@/utils/records/viewabilityConfig"
import type { CareerFeedProps } from "./CareerFeedProps"
import { useExtraPadding } from "./useExtraPadding"
import { useListOffset } from "./useListOffset"

type Props<Item extends ListEntry> = Omit<CareerFeedProps, "isVisible"> &
  Omit<InfiniteScrollerProps<Item>, "ref" | "onContentSizeChange" | "ListHeaderComponent"> & {
    countLabel: ReactElement
  }

const CareerFeedBase = <Item extends ListEntry>({
  y,
  onContentSizeChange,
  countLabel,
  emptyState,
  ...rest
}: Props<Item>) => {
  const hasFilterBar = useStores().accountService.account?.hasSubjectAreas ?? false
  const barHeight = hasFilterBar ? EXTENSION_HEIGHT : 0
  const { extraPadding, setContentHeight, setScrollViewHeight } = useExtraPadding()
  const { listRef, ref } = useListOffset<Item>(y)
  useScrollToTop(listRef)

  return (
    <InfiniteScroller
      ref={ref}
      ListHeaderComponent={countLabel}
      contentContainerStyle={{ paddingTop: barHeight, paddingBottom: hasFilterBar ? extraPadding : 0 }}
      extendsToBottomEdge
      progressViewOffset={barHeight}
      emptyState={{ ...emptyState, style: { marginBottom: barHeight } }}
      onContentSizeChange={(width, height) => {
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

/** A list of the career tab, with room for the filter bar that floats over its top. */
export const CareerFeed = observer(CareerFeedBase) as typeof CareerFeedBase
