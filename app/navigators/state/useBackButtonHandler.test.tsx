/*
 * Mounts a real navigation container with useBackButtonHandler above it, and presses a simulated
 * back button. The test walks one stack up and down to show that the exit listener comes and goes
 * with the focused route.
 */
import { NavigationContainer } from "@react-navigation/native"
import { createNativeStackNavigator } from "@react-navigation/native-stack"
import { act, render } from "@testing-library/react-native"
import { BackHandler } from "react-native"
import { installBackButton } from "@/platform/backButton/backButton.fixture"
import { navigationRef } from "@/utils/navigation/navigationRef"
import { canExit } from "../root/canExit"
import { useBackButtonHandler } from "./useBackButtonHandler"

const Stack = createNativeStackNavigator()
const Empty = () => null

const App = () => {
  useBackButtonHandler(canExit)
  return (
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator initialRouteName="resetPassword">
        <Stack.Screen name="resetPassword" component={Empty} />
        <Stack.Screen name="signup" component={Empty} />
        <Stack.Screen name="landingPage" component={Empty} />
      </Stack.Navigator>
    </NavigationContainer>
  )
}

test("the landing page leaves the app whatever lies beneath it, other screens go back", () => {
  const pressBack = installBackButton()
  // Replaced by a mock that does nothing, so leaving the app can be counted.
  const exitApp = jest.spyOn(BackHandler, "exitApp").mockImplementation()
  const press = () => act(() => void pressBack())
  render(<App />)

  // Puts landingPage on top of resetPassword, so there is a page to go back to and the exit has to
  // win over it.
  act(() => navigationRef.navigate("landingPage"))
  press()
  expect(exitApp).toHaveBeenCalledTimes(1)
  expect(navigationRef.getCurrentRoute()?.name).toBe("landingPage")

  act(() => navigationRef.navigate("signup"))
  press()
  expect(navigationRef.getCurrentRoute()?.name).toBe("landingPage")
  // Going back to landingPage was a state change too, so the listener that signup had removed is
  // in place again.
  press()
  expect(exitApp).toHaveBeenCalledTimes(2)
})
