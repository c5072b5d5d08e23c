import type { MaterialTopTabNavigationOptions } from "@react-navigation/material-top-tabs"
import { Box } from "@/components/box/Box"
import { Spinner } from "@/components/spinner/Spinner"
import { DEVICE_PLATFORM } from "@/platform/device/device"
import { spacing, TAB_VIEW_BAR_HEIGHT, useTheme } from "@/theme/ThemeIndex"

/**
 * Waits out of sight until the first move towards its page. If it turned there, browsers would draw each frame anew for
 * as long as the app runs.
 */
const LazyPlaceholder = () => (
  <Box flex={1} backgroundColor="background">
    <Spinner flex={1} animating={DEVICE_PLATFORM !== "web"} hidesWhenStopped={false} />
  </Box>
)

/** The look of every top tab bar. */
export const useTopTabBarOptions = ({ scrollable = false } = {}): MaterialTopTabNavigationOptions => {
  const { colors, textVariants } = useTheme()
  return {
    tabBarActiveTintColor: colors.textPrimary,
    tabBarInactiveTintColor: colors.textSecondary,
    tabBarItemStyle: {
      paddingVertical: spacing.containerPaddingSm,
      ...(scrollable && { width: "auto" }),
    },
    tabBarLabelStyle: { ...textVariants.bodyMdBold, textTransform: "none" },
    // The bar has a fixed height.
    tabBarAllowFontScaling: false,
    tabBarScrollEnabled: scrollable,
    tabBarStyle: { height: TAB_VIEW_BAR_HEIGHT, backgroundColor: colors.background },
    tabBarIndicatorStyle: { height: 2, backgroundColor: colors.accentPrimary },
    tabBarPressColor: "white",
    lazyPlaceholder: LazyPlaceholder,
  }
}
