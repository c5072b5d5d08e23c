/*
 * Runs `useRegion` against a real location model and a mocked location service, whose answer about
 * the permission the test holds back. The region goes from null, through the default one when the
 * wait ends, to one around the position once the answer comes.
 */
import { act, renderHook } from "@testing-library/react-native"
import type { PropsWithChildren } from "react"

import { UserLocationModel } from "@/models/settings/UserLocationModel"
import { type RootStore, RootStoreProvider } from "@/models/root-store/RootStoreIndex"
import { locationService } from "@/platform/location/locationService"

import { DEFAULT_REGION, useRegion } from "./useRegion"

jest.mock("@/platform/location/locationService", () => ({
  locationService: { requestPermission: jest.fn(), lastKnownPosition: jest.fn() },
}))

const service = jest.mocked(locationService)
const uppsala = { latitude: 59.86, longitude: 17.64 }

test("a map opens though nobody answers whether the app may know the place, and hears of a late answer", async () => {
  jest.useFakeTimers()
  // A promise runs its executor at once, so `answer` already is the real resolver when the hook
  // first asks.
  let answer = (_: "granted") => {}
  service.requestPermission.mockReturnValue(new Promise((resolve) => (answer = resolve)))
  service.lastKnownPosition.mockResolvedValue(uppsala)
  const rootStore = { userLocation: UserLocationModel.create() } as unknown as RootStore
  const wrapper = ({ children }: PropsWithChildren) => (
    <RootStoreProvider value={rootStore}>{children}</RootStoreProvider>
  )
  const { result, rerender } = renderHook(() => useRegion().region, { wrapper })
  expect(result.current).toBeNull()

  // The wait is 3 * Time.SECOND, so the timer fires on this very step, with the permission still
  // open.
  act(() => jest.advanceTimersByTime(3000))
  expect(result.current).toBe(DEFAULT_REGION)

  await act(async () => {
    answer("granted")
    await jest.advanceTimersByTimeAsync(0)
  })
  rerender(undefined) // the map observes the store
  expect(result.current).toMatchObject(uppsala)
})
