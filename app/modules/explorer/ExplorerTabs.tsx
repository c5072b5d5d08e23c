/*
 * Builds a top tab navigator from a list of descriptions, one screen for each. The context around
 * it tells its readers that they are within a top tab bar, and each screen's content is wrapped in
 * a `TopTabPage`. Callers may replace the bar but share the layout and options set here.
 */
import type { ComponentType } from "react"
import {
  createMaterialTopTabNavigator,
  type MaterialTopTabBarProps,
  type MaterialTopTabNavigationOptions,
} from "@react-navigation/material-top-tabs"
import { TopTabBar, TopTabPage, useTopTabBarOptions } from "@/components/ComponentsIndex"
import { TopTabBarContext } from "@/hooks/HooksIndex"
import { useMainScreenWithSearchListSize } from "@/hooks/list/useMainScreenWithSearchListSize"
import { translate, type TxKeyPath } from "@/i18n/I18nIndex"

type ExplorerTabsProps = {
  tabs: {
    /**
     * Serves as both route name and React key, so it must be unique among the tabs.
     */
    name: string
    titleTx: TxKeyPath
    component: ComponentType
    /**
     * Spread after the translated title, so a `title` given here wins over `titleTx`.
     */
    options?: MaterialTopTabNavigationOptions
  }[]
  TabBar?: ComponentType<MaterialTopTabBarProps>
  scrollable?: boolean
}

/**
 * Created outside the component: a navigator made during render would be a new component type each
 * time, and its screens would mount anew.
 */
const Tabs = createMaterialTopTabNavigator()
/**
 * Kept as one object, so that a render of the tabs doesn't by itself update the context's readers.
 */
const withinTopTabBar = { isWithinTopTabBar: true }

/** The tabs of an explorer, below its search field. */
export const ExplorerTabs = ({ tabs, TabBar = TopTabBar, scrollable }: ExplorerTabsProps) => (
  <TopTabBarContext.Provider value={withinTopTabBar}>
    <Tabs.Navigator
      tabBar={(props) => <TabBar {...props} />}
      screenLayout={({ children }) => <TopTabPage>{children}</TopTabPage>}
      screenOptions={useTopTabBarOptions({ scrollable })}
      initialLayout={useMainScreenWithSearchListSize()}
      keyboardDismissMode="on-drag"
    >
      {tabs.map(({ name, titleTx, component, options }) => (
        <Tabs.Screen
          key={name}
          name={name}
          component={component}
          options={{ title: translate(titleTx), ...options }}
        />
      ))}
    </Tabs.Navigator>
  </TopTabBarContext.Provider>
)
