import {
  createNavigationContainerRef,
  createNavigatorFactory,
  NavigationContainer,
  StackRouter,
  useNavigationBuilder,
} from "@react-navigation/native"
import { act, render } from "@testing-library/react-native"
import type { ComponentType, ReactNode } from "react"
import { AppState, type AppStateStatus } from "react-native"

/** A stack that draws all its screens, without transitions. */
const PlainStack = ({ children }: { children: ReactNode }) => {
  const { state, descriptors, NavigationContent } = useNavigationBuilder(StackRouter, { children })
  return <NavigationContent>{state.routes.map(({ key }) => descriptors[key]?.render())}</NavigationContent>
}
const Stack = createNavigatorFactory(PlainStack)()

/**
 * Shows a screen in a stack that can cover it, in an app that can be put in the background. `other` names the
 * route that covers it, which the screen may also open itself.
 */
export const showTestScreen = (Screen: ComponentType, other = "other") => {
  const listeners = new Set<(state: AppStateStatus) => void>()
  jest.spyOn(AppState, "addEventListener").mockImplementation((_, listener) => {
    listeners.add(listener)
    return { remove: () => void listeners.delete(listener) }
  })
  AppState.currentState = "active"

  const navigation = createNavigationContainerRef<Record<string, undefined>>()
  const draw = (hasRoute: boolean) => (
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        {hasRoute && <Stack.Screen name="subject" component={Screen} />}
        <Stack.Screen name={other}>{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>
  )
  const { rerender } = render(draw(true))

  return {
    listeners,
    cover: () => act(() => navigation.navigate(other)),
    uncover: () => act(() => navigation.goBack()),
    leave: () => act(() => navigation.reset({ routes: [{ name: other }] })),
    /** Takes the screen's route out of the stack, as a sign-in does with those of the signed-out. */
    dropRoute: () => act(async () => rerender(draw(false))),
    report: (state: AppStateStatus) => act(() => listeners.forEach((listener) => listener(state))),
  }
}
