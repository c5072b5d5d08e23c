/*
 * Lays the filter bar over the feed and ties both to one sliding-bar hook, which gets the heights
 * of the content and of the visible area and supplies the bar's style.
 */
import { StyleSheet } from "react-native"
import { AnimatedBox, Box } from "@/components/ComponentsIndex"
import { useSlidingBar } from "@/hooks/sliding-bar/useSlidingBar"
import { OfferFeed } from "./OfferFeed"
import { OffersFilterBar } from "./OffersFilterBar"

/** The offers, under a filter bar that slides away as they scroll down. */
export const OffersFeedContainer = () => {
  const { y, barStyle, setContentHeight, setScrollViewHeight } = useSlidingBar()
  return (
    <Box flex={1} overflow="hidden">
      <Box flex={1} onLayout={({ nativeEvent }) => setScrollViewHeight(nativeEvent.layout.height)}>
        <OfferFeed y={y} onContentSizeChange={(_, height) => setContentHeight(height)} />
      </Box>
      <AnimatedBox style={[styles.bar, barStyle]}>
        <OffersFilterBar />
      </AnimatedBox>
    </Box>
  )
}

/**
 * Out of the layout flow, so the feed keeps its full height when the bar slides.
 */
const styles = StyleSheet.create({ bar: { position: "absolute", top: 0, left: 0, right: 0 } })
