/*
 * Tests the screen frame and its footer in a real navigation container. The first test walks
 * through a stack with a modal stack inside it and records each call that sets the status bar,
 * while the page also shows its host's name and an overlay sent to that host. The others cover a
 * screen without navigation and the footer's padding and entrance.
 */
import { StatusBar, StyleSheet } from "react-native"
import { NavigationContainer } from "@react-navigation/native"
import { createNativeStackNavigator } from "@react-navigation/native-stack"
import { act, render, screen } from "@testing-library/react-native"
import { TabBarContextProvider } from "@/hooks/useTabBarContext"
import { navigationRef } from "@/utils/navigation/navigationRef"
import { Modal } from "../modal/Modal"
import { ModalProvider } from "../overlays/ModalProvider"
import { ThemeWrapper } from "../ThemeWrapper"
import { Text } from "../text/Text"
import { cardLayout } from "./CardContext"
import { Screen } from "./Screen"
import { ScreenFooter } from "./ScreenFooter"
import { useScreenModal } from "./useScreenModal"

const HostName = () => <Text text={`host: ${useScreenModal().tooltipHostName}`} />
const Toaster = () => (
  <Modal hostName={useScreenModal().tooltipHostName}>
    <Text text="toaster" />
  </Modal>
)

test("sets the status bar's style at each focus, and hosts the screen's own overlays", () => {
  const setBarStyle = jest.spyOn(StatusBar, "setBarStyle").mockImplementation()
  const Stack = createNativeStackNavigator()
  const Filter = createNativeStackNavigator()
  const Page = () => (
    <Screen>
      <HostName />
      <Toaster />
    </Screen>
  )
  // The inner stack has no screenLayout, so its page takes the card from the modal route around
  // it. Its own route name, "filter", would give dark content.
  const FilterStack = () => (
    <Filter.Navigator>
      <Filter.Screen name="filter" component={Page} />
    </Filter.Navigator>
  )
  render(
    <NavigationContainer ref={navigationRef}>
      <ModalProvider>
        <Stack.Navigator screenLayout={cardLayout}>
          <Stack.Screen name="calendar" component={Page} />
          <Stack.Screen name="activityDetail" component={Page} />
          <Stack.Screen
            name="offersFilterStack"
            component={FilterStack}
            options={{ presentation: "modal" }}
          />
        </Stack.Navigator>
      </ModalProvider>
    </NavigationContainer>,
    { wrapper: ThemeWrapper },
  )
  // The getBy queries throw unless exactly one element matches, so these two lines are assertions
  // in themselves.
  screen.getByText("toaster")
  screen.getByText(/^host: screen-host-calendar-/)

  act(() => navigationRef.navigate("activityDetail", { activityKey: "1" }))
  act(() => navigationRef.goBack())
  // The card of a modal screen leaves the status bar on black.
  act(() => navigationRef.navigate("offersFilterStack"))
  act(() => navigationRef.goBack())
  const [dark, light] = ["dark-content", "light-content"]
  // One call for each focus: calendar dark, activityDetail light, calendar dark again, the modal's
  // page light, calendar dark. A further call, say from a redraw, would fail the test.
  expect(setBarStyle.mock.calls.flat()).toEqual([dark, light, dark, light, dark])
})

test("stands outside the navigator without a host", () => {
  render(
    <Screen outsideNavigator>
      <HostName />
    </Screen>,
    { wrapper: ThemeWrapper },
  )
  screen.getByText("host: ")
})

// Outside the tab bar the padding is 16 and nothing is added. Within it the padding is 24, and a
// footer that extends to the bottom edge adds the bar's 64, which makes 88.
test.each([
  ["outside the tab bar", false, true, 16],
  ["above the tab bar", true, true, 24 + 64],
  ["above the tab bar, clear of the edge", true, false, 24],
])("pads a footer %s", (_, isWithinTabBar, extendsToBottomEdge, paddingBottom) => {
  const footer = <ScreenFooter testID="footer" extendsToBottomEdge={extendsToBottomEdge} />
  render(isWithinTabBar ? <TabBarContextProvider>{footer}</TabBarContextProvider> : footer, {
    wrapper: ThemeWrapper,
  })
  expect(StyleSheet.flatten(screen.getByTestId("footer").props.style)).toMatchObject({ paddingBottom })
})

test("a footer that fades in keeps its own opacity", () => {
  const warn = jest.spyOn(console, "warn").mockImplementation()
  render(<ScreenFooter animation="fade" />, { wrapper: ThemeWrapper })
  expect(warn).not.toHaveBeenCalled()
})
