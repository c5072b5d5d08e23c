/*
 * Shows a top tab bar beneath a detail header, once with two tabs and once with five in a
 * scrollable bar. Both pages share one component and differ only in the names and the flag they
 * pass.
 */
import { createMaterialTopTabNavigator } from "@react-navigation/material-top-tabs"
import { Box, DetailHeader, Screen, Text, TopTabBar, useTopTabBarOptions } from "@/components/ComponentsIndex"

const Tabs = createMaterialTopTabNavigator()

type TabsPageProps = { names: string[]; scrollable?: boolean }

/**
 * A name is at once key, route name and content, so the names must differ from each other. Since
 * lazy comes after the spread options it wins over them, and a tab is rendered only once it is
 * first visited.
 */
const TabsPage = ({ names, scrollable }: TabsPageProps) => (
  <Screen>
    <DetailHeader headerText="Top tabs" hasChin />
    <Tabs.Navigator
      tabBar={(props) => <TopTabBar {...props} />}
      screenOptions={{ ...useTopTabBarOptions({ scrollable }), lazy: true }}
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

export const TopTabs = () => <TabsPage names={["For you", "Explore"]} />

export const ScrollableTopTabs = () => (
  <TabsPage scrollable names={["All", "Engineering", "Humanities", "Medicine", "Natural sciences"]} />
)
