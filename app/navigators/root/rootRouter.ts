import type { Router, StackNavigationState } from "@react-navigation/native"
import { generateUid } from "@/utils/generateUid"
import type { RootStackParamList, SharedParamList } from "@/utils/navigation/routes"
import { pageRouter } from "../stacks/pageRouter"

type State = StackNavigationState<RootStackParamList>

const sharedRoutes: Record<keyof SharedParamList, true> = {
  termsAndConditions: true,
  departmentUserInfoScreen: true,
  ticketScanner: true,
  ticketScannerFaq: true,
  devScreen: true,
  blankCanvas: true,
  scaffold: true,
}

/**
 * When a student signs in or out, only the shared routes stay in the root stack, an open ticket scanner for
 * instance. The first route of the new group then goes beneath them, so that there is always a way back.
 */
export const rootRouter = (getFirstRoute: () => keyof RootStackParamList) => {
  const putFirstRouteBeneath = (state: State, kept: State["routes"]): State => {
    const name = getFirstRoute()
    const bottom = kept[0]
    const hasWayBack = bottom && (bottom.name === name || !Object.hasOwn(sharedRoutes, bottom.name))
    if (hasWayBack || !state.routeNames.includes(name)) return state

    const routes = [{ key: `${name}-${generateUid()}`, name }, ...kept]
    return { ...state, routes, index: routes.length - 1 }
  }

  return <Action extends { type: string }>(
    original: Router<State, Action>,
  ): Partial<Router<State, Action>> => ({
    ...pageRouter(original),
    getRehydratedState: (partialState, options) => {
      const state = original.getRehydratedState(partialState, options)
      return putFirstRouteBeneath(state, state.routes)
    },
    getStateForRouteNamesChange: (state, options) =>
      putFirstRouteBeneath(
        original.getStateForRouteNamesChange(state, options),
        state.routes.filter(({ name }) => options.routeNames.includes(name)),
      ),
  })
}
