import { useTopTabBarContext } from "@/hooks/useTabBarContext"
import { TAB_VIEW_BAR_HEIGHT } from "@/theme/ThemeIndex"
import { useMainScreenListSize } from "./useMainScreenListSize"

/** As `useMainScreenListSize`, less the top tab bar where there is one. */
export const useMainScreenWithSearchListSize = () => {
  const { height, width } = useMainScreenListSize()
  const { isWithinTopTabBar } = useTopTabBarContext()
  return { height: height - (isWithinTopTabBar ? TAB_VIEW_BAR_HEIGHT : 0), width }
}
