/*
 * Checks that AppOnboardingWrapper hides the tabs from screen readers during the greeting and
 * gives them back as it leaves.
 */
import { act, render, screen } from "@testing-library/react-native"
import { observable, runInAction } from "mobx"
import { Text } from "react-native"
import { type RootStore, RootStoreProvider } from "@/models/root-store/RootStoreIndex"
import { AppOnboardingWrapper } from "./AppOnboardingWrapper"

jest.mock("@/screens/ScreensIndex", () => ({ AppOnboarding: () => null }))
// Names the Android file outright, so the test doesn't depend on the platform Jest resolves for.
jest.mock("@/platform/windowOverlay/BeneathOverlays", () =>
  jest.requireActual("@/platform/windowOverlay/BeneathOverlays.android"),
)

test("on Android, screen readers reach the tabs once the greeting leaves", () => {
  // Observable, so that the later change of status renders the wrapper again.
  const uiStore = observable({ showAppOnboarding: true, appOnboardingStatus: "prompting" })
  const accountService = { account: { config: { showAppOnboarding: true } } }
  render(
    <RootStoreProvider value={{ uiStore, accountService } as unknown as RootStore}>
      <AppOnboardingWrapper>
        <Text>tabs</Text>
      </AppOnboardingWrapper>
    </RootStoreProvider>,
  )
  // The query skips elements hidden from accessibility, so false means unreachable for a screen
  // reader, even with the text still rendered.
  const areTold = () => Boolean(screen.queryByText("tabs", { includeHiddenElements: false }))
  expect(areTold()).toBe(false)
  act(() => runInAction(() => (uiStore.appOnboardingStatus = "unmounting")))
  expect(areTold()).toBe(true)
})
