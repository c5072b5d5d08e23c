import { createMaterialTopTabNavigator } from "@react-navigation/material-top-tabs"
import { Box, DetailHeader, Screen, Text, TopTabBar, useTopTabBarOptions } from "@/components/ComponentsIndex"

const Tabs = createMaterialTopTabNavigator()

const createTabsPage = (names: string[], options?: { scrollable: boolean }) => () => (
  <Screen>
    <DetailHeader headerText="Top tabs" hasChin />
    <Tabs.Navigator
      tabBar={(props) => <TopTabBar {...props} />}
      screenOptions={{ ...useTopTabBarOptions(options), lazy: true }}
    >
      {names.map((name) => (
        <Tabs.Screen key={name} name={name}>
          {() => (
            <Box flex={1} padding="screenPadding" backgroundColor="background">
              <Text text={`This is ${name}`} />
            </Box>
          )}
        </Tabs.Screen>
      ))}
    </Tabs.Navigator>
  </Screen>
)

export const TopTabs = createTabsPage(["For you", "Explore"])

export const ScrollableTopTabs = createTabsPage(
  ["All", "Engineering", "Humanities", "Medicine", "Natural sciences"],
  { scrollable: true },
)
