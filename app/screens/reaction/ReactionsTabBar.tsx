import type { MaterialTopTabBarProps } from "@react-navigation/material-top-tabs"
import { Box, TopTabBar } from "@/components/ComponentsIndex"
import { LeaveButton } from "@/components/header/LeaveButton"
import { DEVICE_PLATFORM } from "@/platform/device/device"

/** Phones close the list by a swipe or their own way back. In a browser it needs a button. */
export const ReactionsTabBar = (props: MaterialTopTabBarProps) => {
  if (DEVICE_PLATFORM !== "web") return <TopTabBar {...props} />
  return (
    <Box flexDirection="row" alignItems="center">
      <Box flex={1}>
        <TopTabBar {...props} />
      </Box>
      <Box paddingHorizontal="screenPadding">
        <LeaveButton modal />
      </Box>
    </Box>
  )
}
