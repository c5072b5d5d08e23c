/*
 * Follows three keys through `useMembershipTypes`: one held from the applications list, one that
 * loads and one that answers 404. The faked environment notes the requests, so the test sees both
 * what is shown and what was asked for: after mounting, after a rerender with an equal list and
 * after a retry.
 */
import { act } from "@testing-library/react-native"
import type { PropsWithChildren } from "react"

import { fakeEnvironment } from "@/models/helpers/fakeEnvironment"
import { initialState } from "@/models/root-store/initialState"
import { type RootStore, RootStoreProvider } from "@/models/root-store/RootStoreIndex"
import { RootStoreModel } from "@/models/root-store/RootStoreModel"
import { fullDto, partialDto } from "@/services/api/membership/membershipTypeDto.fixture"
import { logger } from "@/utils/logger/LoggerIndex"
import { renderHookInScreen } from "@/utils/navigation/renderHookInScreen"

import { useMembershipTypes } from "./useMembershipTypes"

jest.mock("@/platform/network/useInternetReachable", () => ({ useInternetReachable: () => true }))

test("of the records that a notification or a link names, those that the app lacks are fetched once", async () => {
  jest.spyOn(logger, "apiError").mockImplementation()
  const { environment, requests, responders } = fakeEnvironment({
    "get /v4/membership-types/applications": () => ({ data: [partialDto()] }),
    "get /v4/membership-types/new": () => ({ data: fullDto({ membershipTypeKey: "new" }) }),
    "get /v4/membership-types/gone": () => ({ status: 404 }),
  })
  const rootStore: RootStore = RootStoreModel.create(initialState, environment)
  await rootStore.membershipStore.getMembershipApplications()
  const wrapper = ({ children }: PropsWithChildren) => (
    <RootStoreProvider value={rootStore}>{children}</RootStoreProvider>
  )
  const keys = ["singer", "new", "gone"]
  // A link's list comes anew whenever the address is read.
  const { result, rerender } = renderHookInScreen(() => useMembershipTypes([...keys]), { wrapper })
  expect(result.current.status).toBe("pending")
  await act(async () => {})
  // One failure doesn't hold back the rest: "new" is in the list although the whole stands at
  // "error", and "gone" is simply left out.
  expect(result.current).toMatchObject({
    membershipTypes: [{ key: "singer" }, { key: "new" }],
    status: "error",
  })
  // Hands the hook a new array with the same three keys. They are compared by content, so this
  // doesn't count as another list and "new" isn't requested again.
  rerender(undefined)
  await act(async () => {})
  expect(requests.filter((request) => request.endsWith("/new"))).toHaveLength(1)

  responders["get /v4/membership-types/gone"] = () => ({ data: fullDto({ membershipTypeKey: "gone" }) })
  // `retry` is there only while the status is "error". It asks for the keys still missing, here
  // "gone" alone, and once all three are held the status is "done".
  await act(async () => result.current.retry?.())
  expect(result.current).toMatchObject({ membershipTypes: { length: 3 }, status: "done" })
  expect(requests.filter((request) => request.endsWith("/singer"))).toEqual([])
})
