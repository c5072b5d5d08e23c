/*
 * Checks that a failed request for a membership type shows as an error even though the store can
 * already give the record. The real store runs against faked answers, and the hook is mounted only
 * after the applications list has been loaded.
 */
import { act } from "@testing-library/react-native"
import type { PropsWithChildren } from "react"

import { fakeEnvironment } from "@/models/helpers/fakeEnvironment"
import { initialState } from "@/models/root-store/initialState"
import { type RootStore, RootStoreProvider } from "@/models/root-store/RootStoreIndex"
import { RootStoreModel } from "@/models/root-store/RootStoreModel"
import { partialDto } from "@/services/api/membership/membershipTypeDto.fixture"
import { renderHookInScreen } from "@/utils/navigation/renderHookInScreen"

import { useMembershipType } from "./useMembershipType"

jest.mock("@/platform/network/useInternetReachable", () => ({ useInternetReachable: () => true }))

test("a membership type known from a list tells that its page failed to load", async () => {
  const { environment } = fakeEnvironment({
    "get /v4/membership-types/applications": () => ({ data: [partialDto()] }),
    "get /v4/membership-types/singer": () => ({ status: 500 }),
  })
  const rootStore: RootStore = RootStoreModel.create(initialState, environment)
  // Puts "singer" into the store first, so that `membershipType` has a name although its own
  // request answers 500.
  await rootStore.membershipStore.getMembershipApplications()
  const wrapper = ({ children }: PropsWithChildren) => (
    <RootStoreProvider value={rootStore}>{children}</RootStoreProvider>
  )
  const { result } = renderHookInScreen(() => useMembershipType("singer"), { wrapper })
  expect(result.current.getMembershipTypeStatus).toBe("pending")
  // An empty async act lets the request that mounting started settle, which takes the status from
  // "pending" to "error".
  await act(async () => {})
  expect(result.current).toMatchObject({
    membershipType: { name: "Singer" },
    getMembershipTypeStatus: "error",
  })
})
