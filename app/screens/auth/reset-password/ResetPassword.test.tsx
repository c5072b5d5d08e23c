/*
 * Renders the reset screen on a small observable store, to tell a "done" left from before from one
 * that comes while the screen is open. Only the latter may navigate.
 */
import { act, render, screen } from "@testing-library/react-native"
import { observable, runInAction } from "mobx"
import { ThemeWrapper } from "@/components/ThemeWrapper"
import { type RootStore, RootStoreProvider } from "@/models/root-store/RootStoreIndex"
import { ResetPassword } from "./ResetPassword"

/**
 * Jest hoists the mock factories above this line, and lets them refer to outer variables only if
 * their names begin with "mock".
 */
const mockNavigation = { navigate: jest.fn(), goBack: jest.fn() }
jest.mock("@react-navigation/native", () => ({
  ...jest.requireActual("@react-navigation/native"),
  useNavigation: () => mockNavigation,
}))
jest.mock("@/modules/ModulesIndex", () => ({
  BackButton: () => null,
  OnboardingScreen: ({ children }: React.PropsWithChildren) => children,
}))

test("a mail that was accepted after an earlier visit doesn't take the form away", () => {
  const authService = observable({
    resetPasswordStatus: "done",
    resetResetPasswordStatus: () => runInAction(() => (authService.resetPasswordStatus = "idle")),
  })
  render(
    <RootStoreProvider value={{ authService } as unknown as RootStore}>
      <ResetPassword />
    </RootStoreProvider>,
    { wrapper: ThemeWrapper },
  )
  // This throws if the field is missing, so it needs no expect around it.
  screen.getByLabelText("Email address")
  expect(mockNavigation.navigate).not.toHaveBeenCalled()

  // The act lets the render and its effects finish before the check.
  act(() => runInAction(() => (authService.resetPasswordStatus = "done")))
  expect(mockNavigation.navigate.mock.calls).toEqual([["resetPasswordPending"]])
})
