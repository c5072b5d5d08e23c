import {
  findFocusedRoute,
  getPathFromState,
  type NavigationState,
  type PartialState,
  type ParamListBase,
  type PathConfigMap,
} from "@react-navigation/native"

type Address = typeof getPathFromState
type Screens = PathConfigMap<ParamListBase>

/** The routes from the root down to the one that a link opens. */
const findPlace = (screens: Screens, name: string): string[] | undefined => {
  for (const [route, entry] of Object.entries(screens)) {
    if (!entry) continue
    const isLinked = typeof entry === "string" || entry.path !== undefined
    if (isLinked && route === name) return [route]
    const place =
      typeof entry === "object" && "screens" in entry ? findPlace(entry.screens as Screens, name) : undefined
    if (place) return [route, ...place]
  }
}

/**
 * The page's address for a screen: the link that leads to it, else just its name, without its parameters. A screen
 * that stands in another tab than the one in which its link opens it has that link too, so that it can be reloaded.
 */
export const getAddress: Address = (state, config) => {
  const focused = findFocusedRoute(state)
  if (!focused) return getPathFromState(state, config)

  const place = findPlace(config?.screens ?? {}, focused.name)
  const linked = place?.reduceRight<PartialState<NavigationState> | undefined>(
    (inner, name) => ({ routes: [inner ? { name, state: inner } : focused] }),
    undefined,
  )
  return linked ? getPathFromState(linked, config) : `/${focused.name}`
}
