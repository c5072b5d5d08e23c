import { useWindowDimensions } from "react-native"
import { useSafeAreaInsets } from "react-native-safe-area-context"
import { useTabBarContext } from "@/hooks/useTabBarContext"
import { HEADER_HEIGHT_WITH_PADDING, SEPARATOR_WIDTH, TAB_BAR_HEIGHT } from "@/theme/ThemeIndex"

/** The size of a list that fills a detail screen below its header, less `offset`. */
export const useDetailScreenListLayout = (offset = 0) => {
  const { width, height } = useWindowDimensions()
  const { bottom } = useSafeAreaInsets()
  const { isWithinTabBar } = useTabBarContext()
  const tabBarHeight = isWithinTabBar ? SEPARATOR_WIDTH + TAB_BAR_HEIGHT + bottom : 0

  return {
    estimatedListSize: { height: height - HEADER_HEIGHT_WITH_PADDING - offset - tabBarHeight, width },
    extendsToBottomEdge: !isWithinTabBar,
  }
}
