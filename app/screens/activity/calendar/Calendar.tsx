import { useRef, useState } from "react"
import { observer } from "mobx-react-lite"
import { useScrollToTop } from "@react-navigation/native"
import type { FlashListRef } from "@shopify/flash-list"
import { InfiniteScroller } from "@/components/ComponentsIndex"
import { useCompanyAdsModuleRecorder } from "@/hooks/HooksIndex"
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

const getCompanyAd = (item: CalendarFeedItem) => (isCompanyAd(item) ? item : null)

export const Calendar = observer(() => {
  const { activityStore } = useStores()
  const list = useRef<FlashListRef<CalendarFeedItem>>(null)
  useScrollToTop(list)
  // The rows in view come first: all at once would hold up the screen.
  const [drawDistance, setDrawDistance] = useState(0)

  const recordAds = useRowImpressions(getCompanyAd)
  const { companyAdModuleRecorder } = useCompanyAdsModuleRecorder("calendar")
  const refresh = () => {
    void activityStore.refreshCalendarFeed()
    logger.recordUserAction("pull_to_refresh_calendar_feed")
  }

  // Phones keep the app open for days.
  useFocusEvent(() => {
    if (activityStore.isCalendarOutdated()) void activityStore.refreshCalendarFeed()
  })

  return (
    <InfiniteScroller
      ref={list}
      data={activityStore.calendarFeed}
      status={activityStore.getCalendarStatus}
      renderItem={({ item }) => <CalendarRow item={item} />}
      getItemType={getCalendarItemType}
      stickyHeaderIndices={activityStore.calendarDateSectionIndicies}
      dataFetcher={() => activityStore.getCalendarFeed()}
      refresher={refresh}
      drawDistance={drawDistance}
      onLoad={() => setDrawDistance(DRAW_DISTANCE)}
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
