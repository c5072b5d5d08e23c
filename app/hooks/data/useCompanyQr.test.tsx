/*
 * Runs the hook against a real root store with a fake server that answers for two codes, one
 * inactive and one active. The same screen is shown with no code, then with each code in turn, and
 * the recorded requests tell what was sent and in which order.
 */
import { act } from "@testing-library/react-native"
import type { PropsWithChildren } from "react"

import { fakeEnvironment } from "@/models/helpers/fakeEnvironment"
import { initialState } from "@/models/root-store/initialState"
import { type RootStore, RootStoreProvider } from "@/models/root-store/RootStoreIndex"
import { RootStoreModel } from "@/models/root-store/RootStoreModel"
import { renderHookInScreen } from "@/utils/navigation/renderHookInScreen"

import { useCompanyQr } from "./useCompanyQr"

// Without a connection `useData` would fetch nothing.
jest.mock("@/platform/network/useInternetReachable", () => ({ useInternetReachable: () => true }))

test("each scanned code is checked once, and a screen without one checks nothing", async () => {
  const path = "/v4/companies/bank/company-qr"
  const { environment, requests } = fakeEnvironment({
    [`get ${path}/old`]: () => ({ data: { isActive: false } }),
    [`get ${path}/new`]: () => ({ data: { isActive: true } }),
    [`put ${path}/new/register-scan`]: () => ({}),
  })
  const rootStore: RootStore = RootStoreModel.create(initialState, environment)
  const wrapper = ({ children }: PropsWithChildren) => (
    <RootStoreProvider value={rootStore}>{children}</RootStoreProvider>
  )
  // The code is the only prop, so a rerender stands for a new scan at the same company.
  const useCode = (code?: string) => useCompanyQr("bank", code)
  const screen = renderHookInScreen(useCode, { wrapper })
  const show = async (code?: string) => {
    screen.rerender(code)
    // An empty async act lets the answers of the fake server arrive and the hook render them
    // before the result is read.
    await act(async () => {})
    return screen.result.current
  }

  expect(await show()).toEqual({ isActive: undefined, loading: false })
  expect(requests).toEqual([])
  expect(await show("old")).toEqual({ isActive: false, loading: false })
  expect(await show("new")).toEqual({ isActive: true, loading: false })
  // The scan is registered for the active code only: "old" has no such request, and "new" has it
  // after its check.
  expect(requests).toEqual([`get ${path}/old`, `get ${path}/new`, `put ${path}/new/register-scan`])
})
