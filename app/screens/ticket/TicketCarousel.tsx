/*
 * Lists the tickets in a horizontal list that snaps from one to the next. While it scrolls, its
 * offset goes into the scrollX of the ticket screen's context, and each ticket is told when it
 * comes into view or leaves it.
 */
import type { ViewToken } from "react-native"
import Animated, { useAnimatedScrollHandler } from "react-native-reanimated"
import { isTicket, type Ticket } from "@/models/ModelsIndex"
import { TicketItem } from "@/modules/ticket/TicketItem"
import { useTicketScreenContext } from "@/modules/ticket/TicketScreenContext"
import { snapStyles } from "@/platform/snapping/snapStyles"
import { VIEWABILITY_CONFIG } from "@/utils/records/viewabilityConfig"

/**
 * Stands outside the component because a FlatList doesn't accept a new onViewableItemsChanged
 * between renders.
 */
const followVisibility = ({ changed }: { changed: ViewToken[] }) => {
  for (const { item, isViewable } of changed) {
    if (!isTicket(item)) continue
    item.setIsViewable(isViewable)
    // Recorded on coming into view, not on leaving it, so swiping away and back records another.
    if (isViewable) item.recordBoosterAdImpression()
  }
}

/** The tickets side by side. Each rests in the middle, and a swipe leads to the next one. */
export const TicketCarousel = ({ tickets }: { tickets: readonly Ticket[] }) => {
  const { scrollX, itemDimensions } = useTicketScreenContext()
  // Writes to a shared value, so the screen isn't rendered again for each scroll event.
  const followScroll = useAnimatedScrollHandler((event) => {
    scrollX.set(event.contentOffset.x)
  })
  return (
    <Animated.FlatList
      horizontal
      data={tickets}
      keyExtractor={({ key }) => key}
      renderItem={({ item, index }) => <TicketItem ticket={item} index={index} />}
      initialNumToRender={3}
      snapToInterval={itemDimensions.scrollInterval}
      decelerationRate="fast"
      disableIntervalMomentum
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={followScroll}
      viewabilityConfig={VIEWABILITY_CONFIG}
      onViewableItemsChanged={followVisibility}
      style={snapStyles.list}
      contentContainerStyle={{ paddingHorizontal: itemDimensions.carouselPadding }}
    />
  )
}
