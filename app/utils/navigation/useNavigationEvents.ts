import {
  type EventArg,
  NavigationContainerRefContext,
  type NavigationProp,
  NavigationRouteContext,
  type NavigationState,
  type ParamListBase,
  type PartialState,
  useNavigation,
} from "@react-navigation/native"
import { type DependencyList, useCallback, useContext, useEffect } from "react"

type EventName = "focus" | "blur" | "beforeRemove" | "remove" | "transitionEnd"
type Handler = (event: EventArg<string, boolean | undefined, unknown>) => void

const removal = { type: "beforeRemove", defaultPrevented: undefined, data: undefined } as const

const holdsRoute = (
  state: NavigationState | PartialState<NavigationState> | undefined,
  key: string,
): boolean => Boolean(state?.routes.some((route) => route.key === key || holdsRoute(route.state, key)))

/**
 * Listens to events of the screen around it; "remove" comes once the screen has gone, whichever way. "beforeRemove" is
 * too early to tell: another screen may still prevent it. The handler stays the one of the render in which the
 * dependencies last changed.
 */
export const useNavigationEvents = (
  events: EventName | EventName[],
  handler: Handler,
  dependencies: DependencyList = [],
) => {
  const navigation = useNavigation<NavigationProp<ParamListBase>>()
  const container = useContext(NavigationContainerRefContext)
  const routeKey = useContext(NavigationRouteContext)?.key
  // eslint-disable-next-line react-hooks/exhaustive-deps, react-hooks/use-memo -- the caller lists them
  const keptHandler = useCallback(handler, dependencies)
  const names = [events].flat().join()

  useEffect(() => {
    const subscriptions = (names.split(",") as EventName[]).map((name) => {
      // Only stacks know of transitions: in other navigators that event never comes.
      if (name !== "remove") return navigation.addListener(name as "focus", keptHandler as Handler)

      return () => {
        // The navigation takes note of the screens that have gone once all of them have.
        queueMicrotask(() => {
          if (routeKey && !holdsRoute(container?.getRootState(), routeKey)) keptHandler(removal)
        })
      }
    })
    return () => subscriptions.forEach((unsubscribe) => unsubscribe())
  }, [names, navigation, container, routeKey, keptHandler])
}
