/*
 * Turns the library's tab state into scenes stacked in one container, with the tab bar laid over
 * them. The router decides which route is focused; the component adds its own memory of the tabs
 * visited so far, and from both it works out which scenes to mount. Focus alone decides which
 * mounted scene is visible, so switching tabs doesn't unmount a scene unless its options ask for
 * it. The factory at the end binds the component to typed screens.
 */
import {
  createNavigatorFactory,
  type DefaultNavigatorOptions,
  type NavigationProp,
  type ParamListBase,
  type TabActionHelpers,
  type TabNavigationState,
  type TabRouterOptions,
  type TypedNavigator,
  useNavigationBuilder,
} from "@react-navigation/native"
import { useState } from "react"
import { StyleSheet, View } from "react-native"
import { ScreenContainer } from "react-native-screens"
import { TabBar } from "@/components/ComponentsIndex"
import { flexStyles } from "@/theme/ThemeIndex"
import { tabRouter } from "./tabRouter"
import { TabScene } from "./TabScene"

type TabOptions = {
  /** Hides the tab bar while the tab is focused. */
  tabBarVisible?: boolean
  /** Drops the tab's content while another tab is focused. */
  unmountOnBlur?: boolean
}
type TabEvents = { tabPress: { data: undefined; canPreventDefault: true } }
type TabState = TabNavigationState<ParamListBase>

type TabNavigatorProps = DefaultNavigatorOptions<
  ParamListBase,
  string | undefined,
  TabState,
  TabOptions,
  TabEvents,
  NavigationProp<ParamListBase>
> &
  TabRouterOptions & { lazy?: boolean }

/**
 * Takes lazy out here, as it concerns the scenes alone; the remaining options go on to the router.
 * With lazy off, the tabs are mounted from the start.
 */
const BottomTabs = ({ lazy = true, ...options }: TabNavigatorProps) => {
  const { state, navigation, descriptors, render } = useNavigationBuilder<
    TabState,
    TabRouterOptions,
    TabActionHelpers<ParamListBase>,
    TabOptions,
    TabEvents
  >(tabRouter, options)

  const focusedKey = state.routes[state.index]?.key ?? ""
  const [shownKeys, setShownKeys] = useState([focusedKey])
  // Setting state while rendering makes React render again at once, before the children, and the
  // check keeps that from looping. Starting at home and visiting calendar turns [home] into [home,
  // calendar]; keys are never taken out.
  if (!shownKeys.includes(focusedKey)) setShownKeys([...shownKeys, focusedKey])

  return render(
    <View style={flexStyles.flex}>
      <ScreenContainer style={styles.scenes}>
        {state.routes.map(({ key }) => {
          const isFocused = key === focusedKey
          // Holds even for a visited tab. The route stays in the navigation state, but the
          // component state inside the scene is lost.
          const isDropped = !isFocused && descriptors[key]?.options.unmountOnBlur
          if (isDropped || (lazy && !isFocused && !shownKeys.includes(key))) return null

          return (
            <TabScene key={key} isFocused={isFocused}>
              {descriptors[key]?.render()}
            </TabScene>
          )
        })}
      </ScreenContainer>
      {descriptors[focusedKey]?.options.tabBarVisible !== false && (
        <View style={styles.tabBar} pointerEvents="box-none">
          <TabBar state={state} navigation={navigation} />
        </View>
      )}
    </View>,
  )
}

/**
 * The bar's layer fills the whole navigator and pushes the bar to the bottom, and box-none lets
 * touches beside the bar through. Scenes therefore reach beneath the bar and must leave room for
 * it themselves.
 */
const styles = StyleSheet.create({
  scenes: { flex: 1, overflow: "hidden" },
  tabBar: { ...StyleSheet.absoluteFill, justifyContent: "flex-end" },
})

/**
 * Exists for the type checker alone: it ties screen names, params and options to the param list
 * given to the factory.
 */
type TabTypeBag<ParamList extends ParamListBase> = {
  ParamList: ParamList
  NavigatorID: undefined
  State: TabNavigationState<ParamList>
  ScreenOptions: TabOptions
  EventMap: TabEvents
  NavigationList: { [Name in keyof ParamList]: NavigationProp<ParamList, Name> }
  Navigator: typeof BottomTabs
}

/** A tab navigator that mounts each tab on its first visit and keeps it, under the app's own tab bar. */
export const createBottomTabNavigator: <ParamList extends ParamListBase>() => TypedNavigator<
  TabTypeBag<ParamList>
> = createNavigatorFactory(BottomTabs)
