import { renderHook } from "@testing-library/react-native"
import type { PropsWithChildren } from "react"
import { type RootStore, RootStoreProvider } from "@/models/root-store/RootStoreIndex"
import { useResetter } from "./useResetter"

const NOBODY = [false, false] as const
const VERIFYING = [true, false] as const
const IN_TABS = [true, true] as const
const LEAVING_TABS = [true, false] as const

test.each([
  ["a signed-out start", [NOBODY, NOBODY], 0],
  ["signing in", [NOBODY, VERIFYING, IN_TABS], 0],
  ["signing out", [IN_TABS, NOBODY], 1],
  ["signing out in two steps", [IN_TABS, LEAVING_TABS, NOBODY], 1],
  ["cancelling a sign-up before the tabs showed", [NOBODY, VERIFYING, NOBODY], 1],
  ["a start that ends at the verification page", [VERIFYING, NOBODY, NOBODY], 1],
  ["two students after each other", [IN_TABS, NOBODY, VERIFYING, IN_TABS, NOBODY], 2],
])("%s resets the stores as often as needed", (_, steps, resets) => {
  const signOutReset = jest.fn()
  let store = {} as RootStore
  const wrapper = ({ children }: PropsWithChildren) => (
    <RootStoreProvider value={store}>{children}</RootStoreProvider>
  )
  const goTo = ([isSignedIn, showMainStack]: readonly [boolean, boolean]) => {
    store = { authService: { isSignedIn }, showMainStack, signOutReset } as unknown as RootStore
  }

  goTo(steps[0]!)
  const { rerender } = renderHook(useResetter, { wrapper })
  steps.slice(1).forEach((step) => {
    goTo(step)
    rerender(undefined)
  })

  expect(signOutReset).toHaveBeenCalledTimes(resets)
})
