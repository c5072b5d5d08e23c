/*
 * Draws the calendar feed of activityStore as an endless list with sticky date headers. The feed
 * passes through useFirstRowsFirst, and the list gets its fetcher for further pages once showsAll
 * is true. A pull renews the feed, and so does finding it outdated, either in a render or when the
 * screen gains focus. Changes in the visible rows go to two recorders.
 */
import { useEffect, useRef } from "react"
import { observer } from "mobx-react-lite"
import { useScrollToTop } from "@react-navigation/native"
import type { FlashListRef } from "@shopify/flash-list"
import { InfiniteScroller } from "@/components/ComponentsIndex"
import { useCompanyAdsModuleRecorder } from "@/hooks/HooksIndex"
import { useFirstRowsFirst } from "@/hooks/list/useFirstRowsFirst"
import { useMainScreenListSize } from "@/hooks/list/useMainScreenListSize"
import { useRowImpressions } from "@/hooks/list/useRowImpressions"
import { isCompanyAd } from "@/models/ModelsIndex"
import type { CalendarFeedItem } from "@/models/activity/getCalendarFeed"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { logger } from "@/utils/logger/LoggerIndex"
import { useFocusEvent } from "@/utils/records/useFocusEvent"
import { VIEWABILITY_CONFIG } from "@/utils/records/viewabilityConfig"
import { CalendarRow } from "./CalendarRow"
import { getCalendarItemType } from "./getCalendarItemType"

/** How far beyond the view the list draws its rows, in points. */
const DRAW_DISTANCE = 250
/** Three steps fill the view, and another one most of what is drawn beyond it. */
const ROWS_PER_STEP = 3
/**
 * At three rows a step, that makes nine rows for the view and three more beyond it, twelve in all.
 */
const STEPS = 4

/**
 * Gives null for date headers, activities and module names, and the item itself for an ad. Defined
 * outside the component, it stays the same function at each render.
 */
const getCompanyAd = (item: CalendarFeedItem) => (isCompanyAd(item) ? item : null)

export const Calendar = observer(() => {
  const { activityStore } = useStores()
  const list = useRef<FlashListRef<CalendarFeedItem>>(null)
  useScrollToTop(list)
  const { showsAll, shownRows } = useFirstRowsFirst(activityStore.calendarFeed, ROWS_PER_STEP, STEPS)

  const recordAds = useRowImpressions(getCompanyAd)
  const { companyAdModuleRecorder } = useCompanyAdsModuleRecorder("calendar")
  const refresh = () => {
    void activityStore.refreshCalendarFeed()
    logger.recordUserAction("pull_to_refresh_calendar_feed")
  }

  // Phones keep the app open for days. What fails at midnight is tried again on the return to the screen.
  const isOutdated = activityStore.isCalendarOutdated()
  // Asks the store again instead of using isOutdated, since focus can return long after the last
  // render, when that value is stale. In the effect below, isOutdated serves to run the check when
  // a render finds that it has changed.
  const beginAnew = () => {
    if (activityStore.isCalendarOutdated()) void activityStore.refreshCalendarFeed()
  }
  useEffect(beginAnew, [activityStore, isOutdated])
  useFocusEvent(beginAnew)

  // The sticky indices count over the whole feed, so those past the rows shown so far are left
  // out: with 3 rows and headers at 0, 2 and 5, the list gets 0 and 2.
  return (
    <InfiniteScroller
      ref={list}
      data={shownRows}
      status={activityStore.getCalendarStatus}
      renderItem={({ item }) => <CalendarRow item={item} />}
      getItemType={getCalendarItemType}
      stickyHeaderIndices={activityStore.calendarDateSectionIndicies.filter(
        (index) => index < shownRows.length,
      )}
      dataFetcher={showsAll ? () => activityStore.getCalendarFeed() : undefined}
      refresher={refresh}
      drawDistance={DRAW_DISTANCE}
      emptyState={{ icon: "ticket", tx: "home-screen.calendar-tab.placeholder" }}
      estimatedListSize={useMainScreenListSize()}
      extendsToBottomEdge
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
      onViewableItemsChanged={(change) => {
        recordAds(change)
        companyAdModuleRecorder(change)
      }}
      viewabilityConfig={VIEWABILITY_CONFIG}
    />
  )
})
