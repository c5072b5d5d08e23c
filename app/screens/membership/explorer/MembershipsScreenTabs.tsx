import { createMaterialTopTabNavigator } from "@react-navigation/material-top-tabs"
import { TopTabPage, useTopTabBarOptions } from "@/components/ComponentsIndex"
import { TopTabBarContext } from "@/hooks/HooksIndex"
import { useMainScreenWithSearchListSize } from "@/hooks/list/useMainScreenWithSearchListSize"
import { translate } from "@/i18n/I18nIndex"
import { ApplicationsTab, InvitationsTab } from "./applicationTabs"
import { MembershipExplorerTopTabBar } from "./MembershipExplorerTopTabBar"
import { MembershipFeed } from "./MembershipFeed"
import { UserMembershipsTab } from "./UserMembershipsTab"

const Tabs = createMaterialTopTabNavigator()
const withinTopTabBar = { isWithinTopTabBar: true }

export const MembershipsScreenTabs = () => (
  <TopTabBarContext.Provider value={withinTopTabBar}>
    <Tabs.Navigator
      tabBar={(props) => <MembershipExplorerTopTabBar {...props} />}
      screenLayout={({ children }) => <TopTabPage>{children}</TopTabPage>}
      screenOptions={useTopTabBarOptions({ scrollable: true })}
      initialLayout={useMainScreenWithSearchListSize()}
      keyboardDismissMode="on-drag"
    >
      <Tabs.Screen
        name="memberships"
        component={MembershipFeed}
        options={{ title: translate("memberships-explorer.memberships-tab.title") }}
      />
      <Tabs.Screen
        name="userMemberships"
        component={UserMembershipsTab}
        options={{ title: translate("memberships-explorer.user-memberships-list.title") }}
      />
      <Tabs.Screen
        name="invitations"
        component={InvitationsTab}
        options={{ title: translate("memberships-explorer.invitations-tab.title") }}
      />
      <Tabs.Screen
        name="applications"
        component={ApplicationsTab}
        options={{ title: translate("memberships-explorer.applications-tab.title") }}
      />
    </Tabs.Navigator>
  </TopTabBarContext.Provider>
)
