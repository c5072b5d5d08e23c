/*
 * Mounts the header on the second screen of a native stack, so that there is a screen to return
 * to. The table checks when the Back button is drawn, and the last test checks what happens when
 * it is pressed.
 */
import { createNavigationContainerRef, NavigationContainer } from "@react-navigation/native"
import { createNativeStackNavigator } from "@react-navigation/native-stack"
import { render, screen, userEvent } from "@testing-library/react-native"
import { ThemeWrapper } from "../ThemeWrapper"
import { Text } from "../text/Text"
import { DetailHeader, type DetailHeaderProps } from "./DetailHeader"

const Stack = createNativeStackNavigator()

const draw = (props: DetailHeaderProps) => {
  const navigation = createNavigationContainerRef<{ list: undefined; detail: undefined }>()
  render(
    <NavigationContainer
      ref={navigation}
      initialState={{ routes: [{ name: "list" }, { name: "detail" }], index: 1 }}
    >
      <Stack.Navigator>
        <Stack.Screen name="list">{() => null}</Stack.Screen>
        <Stack.Screen name="detail">{() => <DetailHeader {...props} />}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
    { wrapper: ThemeWrapper },
  )
  // Lets a test ask which route is current before and after the press.
  return navigation
}

const item = <Text text="item" />

// The leave button belongs on the left of a pushed screen and on the right of a modal one, so just
// an item on that same side takes its place.
test.each<[string, DetailHeaderProps, boolean]>([
  ["a pushed screen", {}, true],
  ["a pushed screen with an item on the right", { rightItem: item }, true],
  ["a pushed screen with an item on the left", { leftItem: item }, false],
  ["a modal screen", { modal: true }, true],
  ["a modal screen with an item on the left", { modal: true, leftItem: item }, true],
  ["a modal screen with an item on the right", { modal: true, rightItem: item }, false],
])("lets the user leave %s: %j", (_, props, canLeave) => {
  draw(props)
  expect(screen.queryAllByRole("button", { name: "Back" })).toHaveLength(canLeave ? 1 : 0)
})

test("tells its owner before it goes back", async () => {
  const routes: (string | undefined)[] = []
  // Notes the route at the moment of the call: "detail" shows that `onLeave` ran before `goBack`,
  // and "list" is read once the press is over.
  const navigation = draw({ onLeave: () => routes.push(navigation.getCurrentRoute()?.name) })
  await userEvent.press(screen.getByRole("button", { name: "Back" }))
  expect([...routes, navigation.getCurrentRoute()?.name]).toEqual(["detail", "list"])
})
