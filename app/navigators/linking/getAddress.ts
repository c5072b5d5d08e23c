import { findFocusedRoute, getPathFromState, getStateFromPath } from "@react-navigation/native"

/** The page's address for a screen: the link that leads to it, else just its name, without its parameters. */
export const getAddress: typeof getPathFromState = (state, config) => {
  const name = findFocusedRoute(state)?.name
  const path = getPathFromState(state, config)
  const linked = getStateFromPath(path, config)
  return linked && findFocusedRoute(linked)?.name === name ? path : `/${name}`
}
