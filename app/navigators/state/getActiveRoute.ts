import type { InitialState, NavigationState } from "@react-navigation/native"

type State = NavigationState | InitialState
export type ActiveRoute = { key?: string; name: string; params?: object }

/** The focused screen, and the names of the navigators around it, each after a "/". */
export const getActiveRoute = (state: State, screenPath = ""): { route: ActiveRoute; screenPath: string } => {
  const route = state.routes[state.index ?? 0] ?? state.routes[0]!
  return route.state ? getActiveRoute(route.state, `${screenPath}/${route.name}`) : { route, screenPath }
}
