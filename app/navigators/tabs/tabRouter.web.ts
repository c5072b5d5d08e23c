import { type ParamListBase, type TabNavigationState, TabRouter } from "@react-navigation/native"

type State = TabNavigationState<ParamListBase>

const countTwice = <Next extends { history?: unknown[] }>({ history }: State, next: Next): Next =>
  next.history && next.history.length > history.length
    ? { ...next, history: [...history, history.at(-1), next.history.at(-1)] }
    : next

/**
 * Going back in a browser shows the page seen before, in whichever tab. Where a history gets shorter by one, the container
 * closes the page on top instead, though a link may have opened it together with its tab. So each switch counts twice.
 */
export const tabRouter: typeof TabRouter = (options) => {
  const router = TabRouter({ ...options, backBehavior: "fullHistory" })
  return {
    ...router,
    getStateForRouteFocus: (state, key) => countTwice(state, router.getStateForRouteFocus(state, key)),
    getStateForAction: (state, action, config) => {
      const next = router.getStateForAction(state, action, config)
      return next && countTwice(state, next)
    },
  }
}
