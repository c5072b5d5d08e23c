import { observer } from "mobx-react-lite"
import type { ListEntry } from "./getListKey"
import { InfiniteScrollerProvider } from "./InfiniteScrollerContext"
import { InfiniteScrollerListFooter } from "./InfiniteScrollerListFooter"
import { List, type ListProps } from "./List"

/** In lengths of the list. */
const END_DISTANCE = 2

export type InfiniteScrollerProps<Item extends ListEntry> = ListProps<Item> & {
  /** Gets the next page. It ignores calls while it is busy, and after the last page. */
  dataFetcher?: () => void
}

const InfiniteScrollerBase = <Item extends ListEntry>({
  dataFetcher,
  ...rest
}: InfiniteScrollerProps<Item>) => (
  <InfiniteScrollerProvider value={{ showFooter: rest.data.length > 0 && rest.status === "pending" }}>
    <List
      onEndReached={() => dataFetcher?.()}
      onEndReachedThreshold={END_DISTANCE}
      // The list tells only once that its end is near, also when the page then fails to load.
      onScrollBeginDrag={() => {
        if (rest.status === "error" && rest.data.length > 0) dataFetcher?.()
      }}
      showsVerticalScrollIndicator={false}
      ListFooterComponent={InfiniteScrollerListFooter}
      {...rest}
    />
  </InfiniteScrollerProvider>
)

/** A list that asks for its next page when the user nears its end. */
export const InfiniteScroller = observer(InfiniteScrollerBase) as typeof InfiniteScrollerBase
