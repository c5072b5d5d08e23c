/*
 * Lays the search results over the tab whose search is open. The outer component compares its tab
 * with the store's active one and mounts or unmounts the list, which fades in and out with that.
 * The list reads its rows from the store and falls back to `AppSearchEmptyState` when there are
 * none.
 */
import { StyleSheet } from "react-native"
import type { FlashListRef } from "@shopify/flash-list"
import { observer } from "mobx-react-lite"
import { FadeInDown, FadeOutUp } from "react-native-reanimated"
import { AnimatedBox, List } from "@/components/ComponentsIndex"
import { useTopOfResult } from "@/components/list/useTopOfResult"
import { detailSectionTransition } from "@/components/transitions/detailSectionTransition"
import { useRowImpressions } from "@/hooks/list/useRowImpressions"
import { isCompany, isOffer, type SearchableTab, type SearchResultItem } from "@/models/ModelsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { SEARCH_HEADER_HEIGHT_WITH_PADDING, timings } from "@/theme/ThemeIndex"
import { VIEWABILITY_CONFIG } from "@/utils/records/viewabilityConfig"
import { AppSearchEmptyState } from "./AppSearchEmptyState"
import { getSearchItemType } from "./getSearchItemType"
import { SearchResultRow } from "./SearchResultRow"
import { SearchResultSeparator } from "./SearchResultSeparator"

/**
 * Built once at import, as neither depends on props or state.
 */
const entering = detailSectionTransition(FadeInDown)!.duration(timings.bambi)
const exiting = detailSectionTransition(FadeOutUp)!.duration(timings.bambi)

/**
 * Companies and offers are passed on for impressions; for other rows, such as those without a
 * record of their own, the answer is null.
 */
const getRecorded = (item: SearchResultItem) => (isCompany(item) || isOffer(item) ? item : null)

/** What the search has found, over the tab in which it is open. */
export const AppSearchResult = observer(({ tab }: { tab: SearchableTab }) => {
  const { searchResultStore } = useStores()
  return searchResultStore.activeTab === tab && <SearchResultList />
})

/**
 * A component of its own, so that a tab whose search is closed observes `activeTab` but none of
 * the results.
 */
const SearchResultList = observer(() => {
  const { answeredSearch, isSearching, searchResult, hasHits, sectionIndicies } =
    useStores().searchResultStore
  // Tied to `answeredSearch`, the search that the rows belong to, rather than to the text being
  // typed.
  const list = useTopOfResult<FlashListRef<SearchResultItem>>(answeredSearch)
  // While `isSearching` is false the list gets no rows, even if the store still has some, and so
  // shows its empty component. The sticky indices are held back under the same condition, as they
  // would point at rows that aren't there.
  return (
    <AnimatedBox entering={entering} exiting={exiting} backgroundColor="background" style={styles.overlay}>
      <List
        ref={list}
        data={isSearching ? searchResult : []}
        renderItem={({ item }) => <SearchResultRow item={item} />}
        getItemType={getSearchItemType}
        stickyHeaderIndices={isSearching && hasHits ? sectionIndicies : undefined}
        ItemSeparatorComponent={SearchResultSeparator}
        ListEmptyComponent={AppSearchEmptyState}
        disableAnimations
        extendsToBottomEdge
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        onViewableItemsChanged={useRowImpressions(getRecorded)}
        viewabilityConfig={VIEWABILITY_CONFIG}
      />
    </AnimatedBox>
  )
})

/**
 * Starts below the search header, so the field and its cancel button stay visible and can be
 * pressed.
 */
const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, top: SEARCH_HEADER_HEIGHT_WITH_PADDING },
})
