/*
 * Draws the home feed as an endless list. The store's items lose their repeats, then pass through
 * useFirstRowsFirst, which holds back all but the first rows for a frame. The store's request
 * status steers the list, while scrolling feeds the reaction state and the rows in view feed the
 * impressions.
 */
import { useRef } from "react"
import { observer } from "mobx-react-lite"
import { useScrollToTop } from "@react-navigation/native"
import type { FlashListRef } from "@shopify/flash-list"
import { InfiniteScroller, ReactionStateProvider, useReactionState } from "@/components/ComponentsIndex"
import { useFirstRowsFirst } from "@/hooks/list/useFirstRowsFirst"
import { useMainScreenListSize } from "@/hooks/list/useMainScreenListSize"
import type { FeedItem } from "@/models/ModelsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { logger } from "@/utils/logger/LoggerIndex"
import { VIEWABILITY_CONFIG } from "@/utils/records/viewabilityConfig"
import { FeedRow } from "./FeedRow"
import { getRowKey, isModule, withoutRepeats } from "./feedRows"
import { HomeFeedFooter } from "./HomeFeedFooter"
import { useFeedImpressions } from "./useFeedImpressions"
import { WelcomeHeader } from "./WelcomeHeader"

/** About what fits above the tab bar. */
const FIRST_ROWS = 2

export const Feed = observer(() => {
  const { feedStore } = useStores()
  // One state for the whole list: the rows reach it through the provider, and the list's scrolling
  // goes to its handler.
  const reactionState = useReactionState()
  const list = useRef<FlashListRef<FeedItem>>(null)
  useScrollToTop(list)
  // Keys are looked up here by index, also for shownRows, which works because those are the
  // beginning of the same array. Two job carousels get "job_carousel 0" and "job_carousel 1", and
  // rows added at the end leave earlier keys as they are.
  const rows = withoutRepeats(feedStore.feed)
  // While showsAll is false the list has neither a fetcher nor a footer, since the end of the
  // first rows isn't the end of the feed.
  const { showsAll, shownRows } = useFirstRowsFirst(rows, FIRST_ROWS)

  const refresh = () => {
    // The argument sets a refresh apart from the plain call that fetches the next page.
    void feedStore.getFeed(true)
    logger.recordUserAction("pull_to_refresh_feed")
  }

  // Cards other than modules get no key, so recycling can keep a mounted card and merely swap its
  // item. Two hooks are called among the props, so no early return may come before this one.
  return (
    <ReactionStateProvider value={reactionState}>
      <InfiniteScroller
        ref={list}
        data={shownRows}
        status={feedStore.getFeedStatus}
        renderItem={({ item, index }) => (
          // A carousel that took over the row of another one would begin where that was swiped to.
          <FeedRow key={isModule(item) ? getRowKey(rows, index) : undefined} item={item} />
        )}
        keyExtractor={(_, index) => getRowKey(rows, index)}
        getItemType={({ type }) => type}
        dataFetcher={showsAll ? () => feedStore.getFeed() : undefined}
        refresher={refresh}
        emptyState={{ icon: "ticket", tx: "home-screen.feed-tab.placeholder" }}
        estimatedListSize={useMainScreenListSize()}
        extendsToBottomEdge
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        onScroll={reactionState.scrollHandler}
        onViewableItemsChanged={useFeedImpressions()}
        viewabilityConfig={VIEWABILITY_CONFIG}
        ListHeaderComponent={<WelcomeHeader />}
        ListFooterComponent={showsAll ? HomeFeedFooter : undefined}
      />
    </ReactionStateProvider>
  )
})
