import { observer } from "mobx-react-lite"
import { useAutoRetry } from "@/hooks/useAutoRetry"
import type { PageOutcome } from "@/models/helpers/status"
import { useSyncedRef } from "@/utils/useSyncedRef"
import type { ListEntry } from "./getListKey"
import { InfiniteScrollerProvider } from "./InfiniteScrollerContext"
import { InfiniteScrollerListFooter } from "./InfiniteScrollerListFooter"
import { List, type ListProps } from "./List"

/** In lengths of the list. */
const END_DISTANCE = 2

export type InfiniteScrollerProps<Item extends ListEntry> = ListProps<Item> & {
  /**
   * Gets the next page. It ignores calls while it is busy, and after the last page: a list with a `refresher` would
   * go on asking.
   */
  dataFetcher?: () => Promise<PageOutcome>
}

const InfiniteScrollerBase = <Item extends ListEntry>({
  dataFetcher,
  ...rest
}: InfiniteScrollerProps<Item>) => {
  const { data, status = "idle", refresher } = rest
  const isEmpty = data.length === 0
  const latestStatus = useSyncedRef(status)
  const getNextPage = () => void dataFetcher?.()
  const retry = async () => {
    const outcome = await dataFetcher?.()
    // No page is left to ask for: what has failed was a refresh.
    if (!outcome && latestStatus.current === "error") refresher?.()
  }
  useAutoRetry(isEmpty ? status : "idle", () => void retry())
  const nextPage = {
    // An empty list shows its failure itself.
    status: isEmpty ? "idle" : status,
    retry: () => void retry(),
    // A refresh would cut the list that is being read to its first page.
    retryUnasked: getNextPage,
  } as const

  return (
    <InfiniteScrollerProvider value={{ showFooter: !isEmpty && status === "pending", nextPage }}>
      <List
        onEndReached={getNextPage}
        onEndReachedThreshold={END_DISTANCE}
        // The list tells only once that its end is near, also when the page then fails to load.
        onScrollBeginDrag={() => {
          if (nextPage.status === "error") getNextPage()
        }}
        showsVerticalScrollIndicator={false}
        ListFooterComponent={InfiniteScrollerListFooter}
        {...rest}
      />
    </InfiniteScrollerProvider>
  )
}

/** A list that asks for its next page when the user nears its end. */
export const InfiniteScroller = observer(InfiniteScrollerBase) as typeof InfiniteScrollerBase
