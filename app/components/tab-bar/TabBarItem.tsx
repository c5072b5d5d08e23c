/*
 * Renders one tab of the bar and turns a press into navigation. The route's name picks the
 * content: the logomark button for home, an icon with a label for the others, and a tooltip around
 * it for the calendar. The press feedback animates this content but not the badge, which lies
 * outside the animated box.
 */
import { memo } from "react"
import type { Route } from "@react-navigation/native"
import { AnimatedBox } from "@/components/box/AnimatedBox"
import { Box } from "@/components/box/Box"
import { Pressable } from "@/components/pressable/Pressable"
import { useFeedback } from "@/hooks/useFeedback"
import { translate } from "@/i18n/I18nIndex"
import { TAB_BAR_HEIGHT } from "@/theme/ThemeIndex"
import { CalendarTabTooltip } from "./CalendarTabTooltip"
import { HomeTabContent } from "./HomeTabContent"
import { TabBarBadge } from "./TabBarBadge"
import { TabContent } from "./TabContent"
import { tabBarStyles } from "./tabBarStyles"
import { type TabName, tabs } from "./tabs"

/**
 * Names just the two methods that a tab calls, so two mocks are enough in a test.
 */
export type TabNavigation = {
  emit(event: { type: "tabPress"; target: string; canPreventDefault: true }): { defaultPrevented: boolean }
  navigate(routeName: string): void
}

export type TabBarItemProps = { isFocused: boolean; navigation: TabNavigation; route: Route<string> }

export const TabBarItem = memo(({ isFocused, navigation, route }: TabBarItemProps) => {
  // Route names are plain strings, so the cast holds only while the navigator's routes are all
  // `TabName`s. An unknown name would find no entry in `tabs` and throw at `.tx`.
  const name = route.name as TabName
  const { feedback, ...pressHandlers } = useFeedback({ scale: 0.94 })

  const press = () => {
    const event = navigation.emit({ type: "tabPress", target: route.key, canPreventDefault: true })
    // The event comes first because its listeners decide: they hear of a press on a focused tab
    // too, and can keep another tab closed. It targets the route's key, while navigation goes by
    // name.
    if (!isFocused && !event.defaultPrevented) navigation.navigate(route.name)
  }

  // Home has no entry in `tabs`, so this check has to come before `tabs[name]`. TypeScript narrows
  // `name` through it as well.
  const isHome = name === "homeStack"
  return (
    <Pressable
      role="tab"
      aria-label={translate(isHome ? "accessibility.home" : tabs[name].tx)}
      aria-selected={isFocused}
      flex={1}
      height={TAB_BAR_HEIGHT}
      alignItems="center"
      justifyContent="center"
      style={isHome && tabBarStyles.homeButtonContainerStyle}
      onPress={press}
      {...pressHandlers}
    >
      <AnimatedBox style={feedback}>
        {isHome ? (
          <HomeTabContent isFocused={isFocused} />
        ) : name === "calendarStack" ? (
          <CalendarTabTooltip>
            <Box>
              <TabContent {...tabs[name]} isFocused={isFocused} />
            </Box>
          </CalendarTabTooltip>
        ) : (
          <TabContent {...tabs[name]} isFocused={isFocused} />
        )}
      </AnimatedBox>
      <TabBarBadge name={name} isFocused={isFocused} />
    </Pressable>
  )
})
TabBarItem.displayName = "TabBarItem"
