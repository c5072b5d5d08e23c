/*
 * Joins the library's stack router to a view that fades scenes over each other. The router owns
 * the list of routes; the view gets one scene for each and tells opened from closed ones by their
 * keys. No screen options or events of its own are offered.
 */
import {
  createNavigatorFactory,
  type DefaultNavigatorOptions,
  type NavigationProp,
  type ParamListBase,
  type StackActionHelpers,
  type StackNavigationState,
  StackRouter,
  type StackRouterOptions,
  type TypedNavigator,
  useNavigationBuilder,
} from "@react-navigation/native"
import { FadingScenes } from "./FadingScenes"

type StackState = StackNavigationState<ParamListBase>
type NoOptions = Record<never, never>
type StackProps = DefaultNavigatorOptions<
  ParamListBase,
  string | undefined,
  StackState,
  NoOptions,
  NoOptions,
  NavigationProp<ParamListBase>
> &
  StackRouterOptions

const SharedElementStack = (options: StackProps) => {
  const { state, descriptors, render } = useNavigationBuilder<
    StackState,
    StackRouterOptions,
    StackActionHelpers<ParamListBase>,
    NoOptions,
    NoOptions
  >(StackRouter, options)

  // Covered routes are rendered too, so a screen keeps its state while another lies over it. The
  // stack router keeps at least one route, which the fading view relies on.
  return render(
    <FadingScenes scenes={state.routes.map(({ key }) => ({ key, element: descriptors[key]!.render() }))} />,
  )
}

/**
 * Links the param list to screen names and navigation props at type level; nothing of it remains
 * at run time.
 */
type SharedElementStackTypeBag<ParamList extends ParamListBase> = {
  ParamList: ParamList
  NavigatorID: undefined
  State: StackNavigationState<ParamList>
  ScreenOptions: NoOptions
  EventMap: NoOptions
  NavigationList: { [Name in keyof ParamList]: NavigationProp<ParamList, Name> }
  Navigator: typeof SharedElementStack
}

/** A stack whose screens fade in over each other, while their `SharedElement`s travel between them. */
export const createSharedElementStackNavigator: <ParamList extends ParamListBase>() => TypedNavigator<
  SharedElementStackTypeBag<ParamList>
> = createNavigatorFactory(SharedElementStack)
