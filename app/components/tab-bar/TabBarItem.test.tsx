/*
 * Draws a single tab with stubbed stores and navigation, to check when a press navigates and when
 * the badge shows. `setUp` returns the navigation mocks together with `focus`, which redraws the
 * same tab with or without the focus.
 */
import { render, screen, userEvent } from "@testing-library/react-native"
import { type RootStore, RootStoreProvider } from "@/models/root-store/RootStoreIndex"
import { ThemeWrapper } from "../ThemeWrapper"
import { TabBarItem } from "./TabBarItem"

/**
 * The cast lets the stub hold just what the tab's tooltip and badge read. Of the two counters one
 * has something to show, 12, and the other has nothing.
 */
const store = {
  uiStore: { showCalendarTabTooltip: false },
  accountService: {},
  notificationStore: { unglancedNotificationCount: 12 },
  jobStore: { unglancedJobCount: 0 },
} as unknown as RootStore

const setUp = (name: string, isFocused: boolean, defaultPrevented = false) => {
  const navigation = { emit: jest.fn(() => ({ defaultPrevented })), navigate: jest.fn() }
  const draw = (focused: boolean) => (
    <RootStoreProvider value={store}>
      <TabBarItem isFocused={focused} navigation={navigation} route={{ key: `${name}-1`, name }} />
    </RootStoreProvider>
  )
  const { rerender } = render(draw(isFocused), { wrapper: ThemeWrapper })
  // Redrawing in place keeps the badge's memory of a visit; a new render would lose it.
  return { ...navigation, focus: (focused: boolean) => rerender(draw(focused)) }
}

// Each row gives the title, whether the tab is focused, whether a listener prevents the default,
// and how many navigations follow.
test.each([
  ["opens a tab", false, false, 1],
  ["leaves a focused tab to its listeners", true, false, 0],
  ["lets a listener keep a tab closed", false, true, 0],
])("%s", async (_, isFocused, isPrevented, openings) => {
  const { emit, navigate } = setUp("membershipStack", isFocused, isPrevented)
  await userEvent.press(screen.getByRole("tab", { name: "Memberships" }))
  // The event goes out in all three cases, even where no navigation follows.
  expect(emit).toHaveBeenCalledWith({
    type: "tabPress",
    target: "membershipStack-1",
    canPreventDefault: true,
  })
  expect(navigate.mock.calls).toEqual(openings ? [["membershipStack"]] : [])
})

test("counts what waits behind a tab until its first visit", () => {
  const { focus } = setUp("notificationStack", false)
  // The stub's 12 is shown as "9+".
  screen.getByText("9+")
  focus(true)
  focus(false)
  expect(screen.queryByText("9+")).toBeNull()
})

test("counts nothing where nothing waits", () => {
  setUp("careerStack", false)
  expect(screen.queryByText("0")).toBeNull()
})
