import type { NavigationAction, NavigationState, PartialState } from "@react-navigation/native"
import { navigationRef } from "@/utils/navigation/navigationRef"

const opensPage = ({ type }: { type: string }) => type === "NAVIGATE" || type === "PUSH"

/**
 * The browser's history takes a change that closes pages for a way back, and would put the page that opens in the place
 * of the one beneath. So what has to close does so first, and the page opens right after.
 */
export const closeFirst = <State extends NavigationState>(
  state: State,
  next: State | PartialState<State>,
  action: { type: string },
): State | PartialState<State> => {
  const isKept = ({ key }: { key: string }) => next.routes.some((route) => route.key === key)
  const closed = state.routes.filter((route) => !isKept(route))
  if (closed.length === 0 || !opensPage(action)) return next

  setTimeout(() => {
    const open = navigationRef.getRootState()?.routes ?? []
    // A page that asks first stays open, and does it all again once it may close.
    if (open.some(({ key }) => closed.some((route) => route.key === key))) return
    navigationRef.dispatch({ ...action, target: state.key } as NavigationAction)
  })
  const routes = state.routes.filter(isKept)
  return { ...state, routes, index: routes.length - 1 }
}
