import { CommonActions, StackActions, useNavigation } from "@react-navigation/native"
import type { NavigationProp, ParamListBase } from "@react-navigation/native"
import { sampleParams } from "./sampleParams"

type OpenableRoute = { name: string; open(): void }

/** Every route that this screen or the navigators around it can open, the nearest first. */
export const useOpenableRoutes = (): OpenableRoute[] => {
  const screen = useNavigation<NavigationProp<ParamListBase>>()
  const routes = new Map<string, OpenableRoute>()

  for (
    let navigation = screen as typeof screen | undefined;
    navigation;
    navigation = navigation.getParent()
  ) {
    const { routeNames, type } = navigation.getState()
    const openRoute = type === "stack" ? StackActions.push : CommonActions.navigate

    for (const name of routeNames) {
      const params = (sampleParams as Record<string, object | undefined>)[name]
      if (!routes.has(name)) routes.set(name, { name, open: () => screen.dispatch(openRoute(name, params)) })
    }
  }
  return [...routes.values()]
}
