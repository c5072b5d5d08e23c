/*
 * Walks from the current screen up through its parent navigators and pairs each route name with a
 * function that opens it with its sample parameters. Where several navigators know a name, the
 * nearest one decides between push and navigate.
 */
import {
  CommonActions,
  type NavigationProp,
  type ParamListBase,
  StackActions,
  useNavigation,
} from "@react-navigation/native"
import { sampleParams } from "./sampleParams"

type Navigation = NavigationProp<ParamListBase>

const withParents = (navigation: Navigation | undefined): Navigation[] =>
  navigation ? [navigation, ...withParents(navigation.getParent())] : []

/** Every route that this screen or the navigators around it can open, the nearest first. */
export const useOpenableRoutes = () => {
  const screen = useNavigation<Navigation>()
  const routes = new Map<string, () => void>()

  withParents(screen).forEach((navigation, level) => {
    const { routeNames, type, routes: opened, index } = navigation.getState()
    // From level 1 up, the focused route is the one leading to this screen, so it is left out. At
    // level 0 nothing is, and a stack can push its current route again.
    const around = level > 0 ? opened[index]?.name : undefined
    const openRoute = type === "stack" ? StackActions.push : CommonActions.navigate

    for (const name of routeNames) {
      if (name === around || routes.has(name)) continue
      const params = (sampleParams as Record<string, object | undefined>)[name]
      routes.set(name, () => screen.dispatch(openRoute(name, params)))
    }
  })
  return [...routes].map(([name, open]) => ({ name, open }))
}
