import type { PartialState, Router, StackNavigationState } from "@react-navigation/native"
import { DEVICE_PLATFORM } from "@/platform/device/device"
import { generateUid } from "@/utils/generateUid"
import type { RootStackParamList, SharedParamList, SignedInModalParamList } from "@/utils/navigation/routes"
import { pageRouter } from "../stacks/pageRouter"
import { closeFirst } from "./closeFirst"

type State = StackNavigationState<RootStackParamList>
type NextState = State | PartialState<State>

const sharedRoutes: Record<keyof SharedParamList, true> = {
  termsAndConditions: true,
  departmentUserInfoScreen: true,
  ticketScanner: true,
  ticketScannerFaq: true,
  devScreen: true,
  blankCanvas: true,
  scaffold: true,
}

type ModalName = keyof SignedInModalParamList | "departmentUserInfoScreen" | "termsAndConditions"

const modals: Record<ModalName, true> = {
  careerFilterStack: true,
  careerOnboarding: true,
  consumeOfferFeedback: true,
  createPost: true,
  createComment: true,
  editPost: true,
  editComment: true,
  funFact: true,
  reactions: true,
  offerCode: true,
  offersFilterStack: true,
  profileEditorStack: true,
  pushNotificationsOnboarding: true,
  studDash: true,
  surveyComment: true,
  transferTicket: true,
  webScreen: true,
  imageGallery: true,
  imageGalleryFullscreen: true,
  departmentUserInfoScreen: true,
  termsAndConditions: true,
}
const isModal = ({ name }: { name: string }) => Object.hasOwn(modals, name)

const checkouts: string[] = [
  "membershipCheckoutStack",
  "ticketCheckoutStack",
] satisfies (keyof RootStackParamList)[]

/**
 * Closes the modals beneath a checkout. An iPhone shows whatever lies above a modal as a modal too, and the payment
 * library can't show a bank's page while there is one.
 */
const closeModalsBeneathCheckout = (state: NextState): NextState => {
  const checkout = state.routes.at(-1)
  const firstModal = state.routes.findIndex(isModal)
  if (!checkout || !checkouts.includes(checkout.name) || firstModal === -1) return state

  // What was opened above a modal opens anew: iOS can't turn a modal into a page.
  const between = state.routes.slice(firstModal, -1).filter((route) => !isModal(route))
  const reopened = between.map((route) => ({ ...route, key: `${route.name}-${generateUid()}` }))
  const routes = [...state.routes.slice(0, firstModal), ...reopened, checkout]
  return { ...state, routes, index: routes.length - 1 } as typeof state
}

type RootRouterOptions = {
  getFirstRoute: () => keyof RootStackParamList
  /** Whether the checkout with this route key would give up something if it closed. */
  isAtStake: (routeKey: string) => boolean
}

/**
 * When a student signs in or out, only the shared routes stay in the root stack, an open ticket scanner for
 * instance. The first route of the new group then goes beneath them, so that there is always a way back.
 */
export const rootRouter = ({ getFirstRoute, isAtStake }: RootRouterOptions) => {
  /**
   * A page takes the place of a checkout with something at stake, which then asks first. Beneath the page it would go
   * on unseen, and the same could be bought once more. Modals lead back to it.
   */
  const replaceOpenCheckout = (state: NextState): NextState => {
    const page = state.routes.at(-1)
    const checkout = state.routes.slice(0, -1).findIndex(({ key }) => key && isAtStake(key))
    if (!page || isModal(page) || checkout === -1) return state

    const routes = [...state.routes.slice(0, checkout), page]
    return { ...state, routes, index: checkout } as typeof state
  }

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
    getStateForAction: (state, action, options) => {
      const asked = pageRouter(original).getStateForAction(state, action, options)
      if (!asked) return asked
      const next = replaceOpenCheckout(asked)
      return closeFirst(state, DEVICE_PLATFORM === "ios" ? closeModalsBeneathCheckout(next) : next, action)
    },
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
