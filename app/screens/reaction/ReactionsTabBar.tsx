import { StyleSheet, type ViewStyle } from "react-native"
import type { MaterialTopTabBarProps } from "@react-navigation/material-top-tabs"
import { Box, TopTabBar } from "@/components/ComponentsIndex"
import { LeaveButton } from "@/components/header/LeaveButton"
import { DEVICE_PLATFORM } from "@/platform/device/device"
import { TAB_VIEW_BAR_HEIGHT } from "@/theme/ThemeIndex"

/** Phones close the list by a swipe or their own way back. In a browser it needs a button. */
export const ReactionsTabBar = (props: MaterialTopTabBarProps) => {
  if (DEVICE_PLATFORM !== "web") return <TopTabBar {...props} />
  return (
    <Box flexDirection="row">
      <Box flex={1}>
        <TopTabBar {...props} />
      </Box>
      <Box justifyContent="center" paddingHorizontal="screenPadding" style={styles.button}>
        <LeaveButton modal />
      </Box>
    </Box>
  )
}

const styles = StyleSheet.create({
  // The line under the tabs is a shadow, which goes on here, and only downwards.
  button: {
    height: TAB_VIEW_BAR_HEIGHT,
    boxShadow: "0 1px 1px rgba(0, 0, 0, 0.1)",
    clipPath: "inset(0 0 -2px)",
  } as ViewStyle,
})
