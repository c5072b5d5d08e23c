/*
 * Drives the tab navigator through a real navigation container, with a native stack of two screens
 * in each tab. The tests switch tabs through the navigation ref, since the tab bar is mocked away,
 * and then look at what is mounted, what is hidden and where the back button leads. Each test
 * starts from a fresh render with homeStack focused.
 */
import { NavigationContainer, StackActions } from "@react-navigation/native"
import { createNativeStackNavigator } from "@react-navigation/native-stack"
import { act, fireEvent, render, screen } from "@testing-library/react-native"
import { useState } from "react"
import { Text } from "react-native"
import { installBackButton } from "@/platform/backButton/backButton.fixture"
import { navigationRef } from "@/utils/navigation/navigationRef"
import { createBottomTabNavigator } from "./createBottomTabNavigator"

jest.mock("@/components/ComponentsIndex", () => ({ TabBar: () => null }))

type Tabs = { calendarStack: undefined; homeStack: undefined; offersStack: undefined }
const Tab = createBottomTabNavigator<Tabs>()
const Stack = createNativeStackNavigator<{ first: undefined; activityDetail: undefined }>()

/**
 * Collects the name of a tab each time its stack is mounted.
 */
const mounted = jest.fn()

/**
 * The count lives in component state, so it falls back to 0 if the tab is ever mounted anew.
 */
const First = () => {
  const [count, setCount] = useState(0)
  return <Text onPress={() => setCount(count + 1)}>{`first ${count}`}</Text>
}
const Detail = () => <Text>detail</Text>

const createTab = (name: string) => {
  const TabStack = () => {
    // A state initialiser runs when the component mounts and not on later renders, so one call
    // stands for one mount.
    useState(() => mounted(name))
    return (
      <Stack.Navigator>
        <Stack.Screen name="first" component={First} />
        <Stack.Screen name="activityDetail" component={Detail} />
      </Stack.Navigator>
    )
  }
  return TabStack
}
const Calendar = createTab("calendarStack")
const Home = createTab("homeStack")
const Offers = createTab("offersStack")

const App = () => (
  <NavigationContainer ref={navigationRef}>
    <Tab.Navigator initialRouteName="homeStack" backBehavior="initialRoute">
      <Tab.Screen name="calendarStack" component={Calendar} />
      <Tab.Screen name="homeStack" component={Home} />
      <Tab.Screen name="offersStack" component={Offers} />
    </Tab.Navigator>
  </NavigationContainer>
)
const goTo = (tab: keyof Tabs) => act(() => navigationRef.navigate(tab))
let pressBackButton: () => boolean
/**
 * Tells whether the app has handled the press; false means that it is left to the system, which
 * closes the app. The answer is carried out through a variable because act doesn't hand back its
 * callback's result as a plain value.
 */
const pressBack = () => {
  let isHandled: boolean | undefined
  act(() => {
    isHandled = pressBackButton()
  })
  return isHandled
}
/**
 * Joins the focused tab and the innermost screen, as in "offersStack/activityDetail".
 */
const focused = () => {
  const { index, routes } = navigationRef.getRootState()!
  return `${routes[index]?.name}/${navigationRef.getCurrentRoute()?.name}`
}

beforeEach(() => {
  // Comes before the render, which already records the mount of homeStack.
  jest.clearAllMocks()
  pressBackButton = installBackButton()
  render(<App />)
})

test("mounts a tab on its first visit, and keeps what the student left there", () => {
  expect(mounted.mock.calls).toEqual([["homeStack"]])

  fireEvent.press(screen.getByText("first 0"))
  goTo("calendarStack")
  goTo("homeStack")

  // The second visit to homeStack adds no call, and offersStack, never visited, is missing.
  expect(mounted.mock.calls).toEqual([["homeStack"], ["calendarStack"]])
  expect(screen.getByText("first 1")).toBeTruthy()
})

test("hides the other tabs from screen readers", () => {
  goTo("calendarStack")
  // Both visited tabs are still mounted and show their first screen, but just the focused one is
  // exposed to screen readers.
  expect(screen.getAllByText(/first/, { includeHiddenElements: true })).toHaveLength(2)
  expect(screen.getAllByText(/first/)).toHaveLength(1)
})

test("the back button leaves the tab's screens first, then the tab, then the app", () => {
  goTo("offersStack")
  // Goes to the focused stack, so the pushed screen lies inside offersStack.
  act(() => navigationRef.dispatch(StackActions.push("activityDetail")))
  expect(focused()).toBe("offersStack/activityDetail")

  expect(pressBack()).toBe(true)
  expect(focused()).toBe("offersStack/first")
  expect(pressBack()).toBe(true)
  expect(focused()).toBe("homeStack/first")
  // On the first screen of the start tab nothing is left to go back to.
  expect(pressBack()).toBe(false)
})
