import {
  type EventArg,
  type NavigationProp,
  type ParamListBase,
  useNavigation,
} from "@react-navigation/native"
import { type DependencyList, useCallback, useEffect } from "react"

type EventName = "focus" | "blur" | "beforeRemove" | "remove"
type Handler = (event: EventArg<string, boolean | undefined, unknown>) => void

/**
 * Listens to events of the screen around it; "remove" comes before the screen is taken off its stack. The handler
 * stays the one of the render in which the dependencies last changed.
 */
export const useNavigationEvents = (
  events: EventName | EventName[],
  handler: Handler,
  dependencies: DependencyList = [],
) => {
  const navigation = useNavigation<NavigationProp<ParamListBase>>()
  // eslint-disable-next-line react-hooks/use-memo -- the caller lists them
  const keptHandler = useCallback(handler, dependencies)
  const names = [events].flat().join()

  useEffect(() => {
    const subscriptions = (names.split(",") as EventName[]).map((name) =>
      navigation.addListener(name === "remove" ? "beforeRemove" : name, keptHandler as Handler),
    )
    return () => subscriptions.forEach((unsubscribe) => unsubscribe())
  }, [names, navigation, keptHandler])
}
