/*
 * Shows the reactions to one target in tabs, one for all of them and one for each kind. The route
 * names the target, which the provider hands to the lists, and the tab to start with. The box
 * around it all is set up by useOverlayFocus, which gets the way to leave the screen.
 */
import { createMaterialTopTabNavigator } from "@react-navigation/material-top-tabs"
import {
  Box,
  ReactionIcon,
  Screen,
  Text,
  TopTabPage,
  useTopTabBarOptions,
} from "@/components/ComponentsIndex"
import { translate } from "@/i18n/I18nIndex"
import { useOverlayFocus } from "@/platform/overlayFocus/useOverlayFocus"
import { WINDOW_WIDTH } from "@/theme/ThemeIndex"
import type { AnyParamList } from "@/utils/navigation/routes"
import { useLeave } from "@/utils/navigation/useLeave"
import { ReactionsTabBar } from "./ReactionsTabBar"
import { ReactionsList } from "./ReactionsList"
import { ReactionsScreenProvider } from "./ReactionsScreenContext"

/**
 * Created once, outside the component. A navigator made while rendering would be a new component
 * each time, and its tabs would lose their state.
 */
const Tabs = createMaterialTopTabNavigator()
/**
 * Each name is a tab's route name and the reaction type its list asks for. Those after "all" also
 * name an icon and end a translation key, so "fire" needs accessibility.reactions.fire. A new
 * entry needs all of these.
 */
const TABS = ["all", "fire", "thumbs_up", "red_heart", "party_popper"] as const

type ReactionsScreenProps = { route: { params: AnyParamList["reactions"] } }

/** Who has reacted to a post or a comment, and how. */
export const ReactionsScreen = ({ route }: ReactionsScreenProps) => {
  const { reaction, targetType, targetKey } = route.params
  const dialog = useOverlayFocus(useLeave())
  return (
    <Screen preset="fixed">
      <Box {...dialog} aria-label={translate("accessibility.reactions-list")} flex={1}>
        <ReactionsScreenProvider {...{ targetType, targetKey }}>
          <Tabs.Navigator
            initialRouteName={reaction}
            initialLayout={{ width: WINDOW_WIDTH }}
            tabBar={(props) => <ReactionsTabBar {...props} />}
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
                  // An icon has no words to read out, so the accessibility label is set
                  // separately. Since the tabs are lazy, a list mounts only when its tab is
                  // needed.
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
      </Box>
    </Screen>
  )
}
