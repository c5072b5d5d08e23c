/*
 * Leads the hook through a series of sessions and counts how often it clears the stores. Each step
 * is a user id and whether the tabs show.
 */
import { renderHook } from "@testing-library/react-native"
import type { PropsWithChildren } from "react"
import { type RootStore, RootStoreProvider } from "@/models/root-store/RootStoreIndex"
import { useResetter } from "./useResetter"

const NOBODY = [undefined, false] as const
const VERIFYING = ["tove", false] as const
const IN_TABS = ["tove", true] as const
/**
 * Equal to `VERIFYING`: only the step before it tells leaving the tabs from entering.
 */
const LEAVING_TABS = ["tove", false] as const
const ANOTHER_ENTERING = ["ada", false] as const

// In two steps, the loss of the tabs resets the stores and the hook then remembers nobody, so the
// sign-out that follows adds no second reset.
test.each([
  ["a signed-out start", [NOBODY, NOBODY], 0],
  ["signing in", [NOBODY, VERIFYING, IN_TABS], 0],
  ["signing out", [IN_TABS, NOBODY], 1],
  ["signing out in two steps", [IN_TABS, LEAVING_TABS, NOBODY], 1],
  ["cancelling a sign-up before the tabs showed", [NOBODY, VERIFYING, NOBODY], 1],
  ["a start that ends at the verification page", [VERIFYING, NOBODY, NOBODY], 1],
  ["another student's sign-in in another tab", [IN_TABS, ANOTHER_ENTERING], 0],
  ["two students after each other", [IN_TABS, NOBODY, VERIFYING, IN_TABS, NOBODY], 2],
])("%s resets the stores as often as needed", (_, steps, resets) => {
  const signOutReset = jest.fn()
  // The wrapper reads this variable at each render, so `goTo` has to come before `rerender`.
  let store = {} as RootStore
  const wrapper = ({ children }: PropsWithChildren) => (
    <RootStoreProvider value={store}>{children}</RootStoreProvider>
  )
  const goTo = ([userId, showMainStack]: readonly [string | undefined, boolean]) => {
    const authService = { isSignedIn: userId !== undefined, userId }
    store = { authService, showMainStack, signOutReset } as unknown as RootStore
  }

  // The first step is what the hook mounts with, so it has nothing to compare with and can't cause
  // a reset.
  goTo(steps[0]!)
  const { rerender } = renderHook(useResetter, { wrapper })
  steps.slice(1).forEach((step) => {
    goTo(step)
    rerender(undefined)
  })

  expect(signOutReset).toHaveBeenCalledTimes(resets)
})
