/*
 * Lays the profile hint at the top and the row of mock tabs at the bottom, behind the slides. It
 * works out where each tab stands and how far the row must fall at the end, and passes these to
 * the tabs, which do the animating. It takes no touches and is hidden from screen readers.
 */
import { useState } from "react"
import { useWindowDimensions } from "react-native"
import { useSafeAreaFrame, useSafeAreaInsets } from "react-native-safe-area-context"
import { observer } from "mobx-react-lite"
import { Box } from "@/components/ComponentsIndex"
import { useAppOnboardingData } from "../useAppOnboardingData"
import { getGeometry, MOCK_TAB_BAR_PADDING_BOTTOM, MOCK_TAB_SIZE } from "./getGeometry"
import { MockTab } from "./MockTab"
import { ProfileHint } from "./ProfileHint"
import { TabHighlight } from "./TabHighlight"

/** The app's own frame around the slides. As the tour ends, it settles on the real tabs and the real picture. */
export const OnboardingSlidesBackdrop = observer(() => {
  const { mockTabBarData } = useAppOnboardingData()
  const { width } = useWindowDimensions()
  const places = getGeometry(width, mockTabBarData.length)

  const frame = useSafeAreaFrame()
  const { top, bottom } = useSafeAreaInsets()
  // Is 0 until the first layout. The distance below is too large until then, but it doesn't show,
  // as the tabs multiply it by an exit progress that is 0 before leaving.
  const [height, setHeight] = useState(0)
  // The safe area's height less the backdrop's own, plus the margin under the row. With a frame of
  // 800, insets of 50 and 30 and a height of 600, that is 120 plus the margin.
  const distanceToTabBar = frame.height - top - bottom - height + MOCK_TAB_BAR_PADDING_BOTTOM

  return (
    <Box
      aria-hidden
      flex={1}
      justifyContent="space-between"
      pointerEvents="none"
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
    >
      <ProfileHint tabCount={mockTabBarData.length} />
      <Box height={MOCK_TAB_SIZE} style={{ marginBottom: MOCK_TAB_BAR_PADDING_BOTTOM }}>
        {mockTabBarData.map(({ icon }, index) => (
          <MockTab
            key={index}
            {...{ icon, index, distanceToTabBar, ...places[index]! }}
            tabCount={mockTabBarData.length}
          />
        ))}
        <TabHighlight icons={mockTabBarData.map(({ icon }) => icon)} places={places.map(({ x }) => x)} />
      </Box>
    </Box>
  )
})
