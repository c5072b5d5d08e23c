/*
 * Runs the hook three times over one root store with a faked server. The first update fails, the
 * second succeeds and the third should not be sent. The stored flag carries over between the runs.
 */
import { act, renderHook } from "@testing-library/react-native"
import type { PropsWithChildren } from "react"

import { fakeEnvironment } from "@/models/helpers/fakeEnvironment"
import { initialState } from "@/models/root-store/initialState"
import { type RootStore, RootStoreProvider } from "@/models/root-store/RootStoreIndex"
import { RootStoreModel } from "@/models/root-store/RootStoreModel"
import { studentDto } from "@/services/api/account/accountDto.fixture"

import { useRemoteLanguage } from "./useRemoteLanguage"

test("the account hears of the app's language until it has taken it, and then never again", async () => {
  const update = jest.fn((_body: unknown): object => ({ status: 500 }))
  const { environment } = fakeEnvironment({
    "get /v4/account": () => ({ data: studentDto }),
    "patch /v5/account": update,
  })
  const rootStore: RootStore = RootStoreModel.create(initialState, environment)
  await rootStore.accountService.getAccount()
  const wrapper = ({ children }: PropsWithChildren) => (
    <RootStoreProvider value={rootStore}>{children}</RootStoreProvider>
  )
  // Mounts the hook, gives its storage reads and requests 20 real milliseconds to finish, and
  // unmounts it.
  const openTabs = async () => {
    const { unmount } = renderHook(useRemoteLanguage, { wrapper })
    await act(() => new Promise((resolve) => setTimeout(resolve, 20)))
    unmount()
  }

  await openTabs()
  update.mockReturnValue({ data: { profilePicture: null } })
  await openTabs()
  await openTabs()
  // Three openings give two requests: the 500 left no flag, so the second run sent the language
  // again, and its success stopped the third.
  expect(update.mock.calls).toEqual([[{ language: "en" }], [{ language: "en" }]])
})
