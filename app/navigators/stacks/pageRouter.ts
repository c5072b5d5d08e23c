import type { NavigationState, Router } from "@react-navigation/native"
import { generateUid } from "@/utils/generateUid"

type NavigateAction = { type: "NAVIGATE"; payload: { name: string; params?: object } }

const isNavigation = (action: { type: string }): action is NavigateAction => action.type === "NAVIGATE"

/** What the page is about, by parameter. A page with a stack of its own, as the tickets have, names it a level down. */
const getKeys = (params: { params?: object } = {}) =>
  new Map(
    Object.entries({ ...params, ...params.params })
      .filter(([name]) => /Keys?$/.test(name))
      .map(([name, value]) => [name, String(value)]),
  )

type Page = { params?: object; state?: { routes: Page[]; index?: number } }

/** A page that the browser's address has opened holds what it is about in its own stack alone. */
const getShownKeys = ({ params, state }: Page): Map<string, string> => {
  const nested = state?.routes[state.index ?? state.routes.length - 1]
  return new Map([...getKeys(params), ...(nested ? getShownKeys(nested) : [])])
}

const isAboutTheSame = (shown: Map<string, string>, asked: Map<string, string>) => {
  const common = [...asked].filter(([name]) => shown.has(name))
  return common.length > 0 && common.every(([name, value]) => shown.get(name) === value)
}

/**
 * Opens what is about another event, company or the like on top of the page in view. The stack by itself would put the
 * new parameters into the open page of that kind, with its place in the text, and leave no way back to what it showed.
 */
export const pageRouter = <State extends NavigationState, Action extends { type: string }>(
  original: Router<State, Action>,
): Pick<Router<State, Action>, "getStateForAction"> => ({
  getStateForAction: (state, action, options) => {
    if (!isNavigation(action)) return original.getStateForAction(state, action, options)

    const { name, params } = action.payload
    const keys = getKeys(params)
    const shown = state.routes[state.index]
    const isShown = shown?.name === name && isAboutTheSame(getShownKeys(shown), keys)
    if (keys.size === 0 || isShown) return original.getStateForAction(state, action, options)

    // The stack takes an open page for the one that is asked for when their ids are equal: none of these are.
    const routeGetIdList = { ...options.routeGetIdList, [name]: () => generateUid() }
    return original.getStateForAction(state, action, { ...options, routeGetIdList })
  },
})
