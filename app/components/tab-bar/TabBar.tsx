/*
 * Lays out the tab bar from the navigation state. The backdrop lies behind, on Android with a
 * drawn shadow beneath it, and in front stands a row with one `TabBarItem` for each route, in the
 * order of the state. The state's index tells which item has the focus, and the items themselves
 * handle presses through the `navigation` passed on to them.
 */
import { Platform } from "react-native"
import type { ParamListBase, TabNavigationState } from "@react-navigation/native"
import { useSafeAreaInsets } from "react-native-safe-area-context"
import { Box } from "@/components/box/Box"
import { TabBarBackdrop } from "./TabBarBackdrop"
import { TabBarItem, type TabNavigation } from "./TabBarItem"
import { TabBarMockShadow } from "./TabBarMockShadow"
import { TAB_BAR_CONTAINER_HEIGHT } from "./tabBarStyles"

export type TabBarProps = { state: TabNavigationState<ParamListBase>; navigation: TabNavigation }

/** The bar of the signed-in tabs. */
export const TabBar = ({ state, navigation }: TabBarProps) => {
  // As a margin below the tabs, the inset lifts them clear of the screen's edge, while the
  // backdrop fills the whole outer box and reaches down to it.
  const { bottom } = useSafeAreaInsets()
  return (
    <Box>
      {Platform.select({ android: <TabBarMockShadow /> })}
      <TabBarBackdrop />
      <Box height={TAB_BAR_CONTAINER_HEIGHT} justifyContent="flex-end" style={{ marginBottom: bottom }}>
        <Box role="tablist" flexDirection="row" justifyContent="space-evenly">
          {state.routes.map((route, index) => (
            <TabBarItem
              key={route.key}
              isFocused={index === state.index}
              navigation={navigation}
              route={route}
            />
          ))}
        </Box>
      </Box>
    </Box>
  )
}
