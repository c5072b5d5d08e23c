import { createMaterialTopTabNavigator } from "@react-navigation/material-top-tabs"
import {
  ReactionIcon,
  Screen,
  Text,
  TopTabBar,
  TopTabPage,
  useTopTabBarOptions,
} from "@/components/ComponentsIndex"
import { translate } from "@/i18n/I18nIndex"
import { WINDOW_WIDTH } from "@/theme/ThemeIndex"
import type { AnyParamList } from "@/utils/navigation/routes"
import { ReactionsList } from "./ReactionsList"
import { ReactionsScreenProvider } from "./ReactionsScreenContext"

const Tabs = createMaterialTopTabNavigator()
const TABS = ["all", "fire", "thumbs_up", "red_heart", "party_popper"] as const

type ReactionsScreenProps = { route: { params: AnyParamList["reactions"] } }

/** Who has reacted to a post or a comment, and how. */
export const ReactionsScreen = ({ route }: ReactionsScreenProps) => {
  const { reaction, targetType, targetKey } = route.params
  return (
    <Screen preset="fixed">
      <ReactionsScreenProvider {...{ targetType, targetKey }}>
        <Tabs.Navigator
          initialRouteName={reaction}
          initialLayout={{ width: WINDOW_WIDTH }}
          tabBar={(props) => <TopTabBar {...props} />}
          screenLayout={({ children }) => <TopTabPage>{children}</TopTabPage>}
          screenOptions={{ ...useTopTabBarOptions(), lazy: true }}
        >
          {TABS.map((tab) => (
            <Tabs.Screen
              key={tab}
              name={tab}
              options={{
                tabBarAccessibilityLabel:
                  tab === "all"
                    ? translate("reactions-list.all-selected")
                    : translate(`accessibility.reactions.${tab}`),
                tabBarLabel: () =>
                  tab === "all" ? (
                    <Text tx="reactions-list.all-selected" variant="bodySmBold" allowFontScaling={false} />
                  ) : (
                    <ReactionIcon name={tab} size={24} />
                  ),
              }}
            >
              {() => <ReactionsList reactionType={tab} />}
            </Tabs.Screen>
          ))}
        </Tabs.Navigator>
      </ReactionsScreenProvider>
    </Screen>
  )
}
