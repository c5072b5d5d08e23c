import { createContext, type PropsWithChildren, useContext } from "react"
import { useSafeAreaInsets } from "react-native-safe-area-context"
import { TAB_BAR_HEIGHT } from "@/theme/ThemeIndex"

const TabBarContext = createContext({ isWithinTabBar: false })
const withinTabBar = { isWithinTabBar: true }

/** Tells what lies below that the bottom tab bar covers its foot. */
export const TabBarContextProvider = ({ children }: PropsWithChildren) => (
  <TabBarContext.Provider value={withinTabBar}>{children}</TabBarContext.Provider>
)

/** `tabBarCompensation` is the height that content drawn to the bottom edge must leave free. */
export const useTabBarContext = () => {
  const { isWithinTabBar } = useContext(TabBarContext)
  const { bottom } = useSafeAreaInsets()
  return { isWithinTabBar, tabBarCompensation: bottom + (isWithinTabBar ? TAB_BAR_HEIGHT : 0) }
}

export const TopTabBarContext = createContext({ isWithinTopTabBar: false })

export const useTopTabBarContext = () => useContext(TopTabBarContext)
