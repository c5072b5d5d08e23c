import type { ComponentProps, Ref } from "react"
import { type FlatList, type FlatListProps, StyleSheet, View } from "react-native"
import { observer } from "mobx-react-lite"
import { containingFailures } from "@/components/failure/containingFailures"
import { HorizontalList } from "@/platform/horizontalList/HorizontalList"
import { useStableItems } from "@/components/list/useStableItems"
import { CarouselEmptyState } from "./CarouselEmptyState"

type CarouselItem = string | { key: string }

const Cell = containingFailures(View)

/** As many as show at once. The others come as they are swiped to: a feed has several rows of costly cards. */
const SHOWN_CARDS = 3

const getKey = (item: CarouselItem) => (typeof item === "string" ? item : item.key)

export type CarouselProps<Item extends CarouselItem> = ComponentProps<typeof CarouselEmptyState> &
  Omit<FlatListProps<Item>, "horizontal" | "data"> & {
    ref?: Ref<FlatList<Item>>
    data: readonly Item[]
  }

const CarouselBase = <Item extends CarouselItem>({
  data,
  placeholderTx,
  status,
  retry,
  contentContainerStyle,
  ...rest
}: CarouselProps<Item>) => (
  <HorizontalList
    showsHorizontalScrollIndicator={false}
    CellRendererComponent={Cell}
    keyExtractor={getKey}
    ListEmptyComponent={<CarouselEmptyState {...{ placeholderTx, status, retry }} />}
    // Until the item is drawn there is nothing to scroll to.
    onScrollToIndexFailed={() => {}}
    initialNumToRender={SHOWN_CARDS}
    windowSize={3}
    {...rest}
    data={useStableItems(data)}
    contentContainerStyle={[data.length === 0 && styles.emptyContent, contentContainerStyle]}
  />
)

const styles = StyleSheet.create({ emptyContent: { flexGrow: 1 } })

/** A row of cards that scrolls sideways. */
export const Carousel = observer(CarouselBase) as typeof CarouselBase
