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
 * Listens to events of the screen around it; "remove" comes before the screen is taken off its stack, or when it has
 * gone together with all screens of its group, as at a sign-in. The handler stays the one of the render in which the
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

      let isTold = false
      const unsubscribe = navigation.addListener("beforeRemove", (event) => {
        isTold = true
        keptHandler(event)
      })
      return () => {
        unsubscribe()
        // The navigation takes note of the screens that have gone once all of them have.
        queueMicrotask(() => {
          if (isTold || !routeKey || holdsRoute(container?.getRootState(), routeKey)) return
          keptHandler(removal)
        })
      }
    })
    return () => subscriptions.forEach((unsubscribe) => unsubscribe())
  }, [names, navigation, container, routeKey, keptHandler])
}
