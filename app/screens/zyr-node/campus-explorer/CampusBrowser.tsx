import { createMaterialTopTabNavigator } from "@react-navigation/material-top-tabs"
import { TopTabBar, TopTabPage, useTopTabBarOptions } from "@/components/ComponentsIndex"
import { TopTabBarContext } from "@/hooks/HooksIndex"
import { useMainScreenWithSearchListSize } from "@/hooks/list/useMainScreenWithSearchListSize"
import { translate } from "@/i18n/I18nIndex"
import { UserZyrNodeDepartments } from "./UserZyrNodeDepartments"
import { ZyrNodeNavigator } from "./explore/ZyrNodeNavigator"

const Tabs = createMaterialTopTabNavigator<{ forYou: undefined; explorer: undefined }>()
const withinTopTabBar = { isWithinTopTabBar: true }

/** Departments to discover: suggestions, and the whole tree below the student's school. */
export const CampusBrowser = () => (
  <TopTabBarContext.Provider value={withinTopTabBar}>
    <Tabs.Navigator
      tabBar={(props) => <TopTabBar {...props} />}
      screenLayout={({ children }) => <TopTabPage>{children}</TopTabPage>}
      screenOptions={useTopTabBarOptions()}
      initialLayout={useMainScreenWithSearchListSize()}
      keyboardDismissMode="on-drag"
    >
      <Tabs.Screen
        name="forYou"
        component={UserZyrNodeDepartments}
        options={{ title: translate("campus-explorer.for-you-tab.title") }}
      />
      <Tabs.Screen
        name="explorer"
        component={ZyrNodeNavigator}
        options={{ title: translate("campus-explorer.explor-tab.title") }}
      />
    </Tabs.Navigator>
  </TopTabBarContext.Provider>
)
