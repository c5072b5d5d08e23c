/*
 * Drives UserLocationModel against a mocked location service and a clock that moves only when told
 * to. The tests set what the service permits, remembers or answers, start a query, advance the
 * time where it waits, and then read the model's state, the calls made and the errors logged.
 * Unless a test says otherwise, permission is granted, nothing is remembered and the present
 * position never arrives.
 */
import { locationService } from "@/platform/location/locationService"
import { logger } from "@/utils/logger/LoggerIndex"

import { UserLocationModel } from "./UserLocationModel"

jest.mock("@/platform/location/locationService", () => ({
  locationService: { requestPermission: jest.fn(), lastKnownPosition: jest.fn(), currentPosition: jest.fn() },
}))

const service = jest.mocked(locationService)
const uppsala = { latitude: 59.86, longitude: 17.64 }
const lund = { latitude: 55.7, longitude: 13.19 }

const reports = jest.spyOn(logger, "error").mockImplementation()

beforeEach(() => {
  jest.useFakeTimers({ doNotFake: ["queueMicrotask"] })
  // Clearing forgets the calls but keeps the implementations, so the defaults below are set anew
  // and the logger stays silent.
  jest.clearAllMocks()
  service.requestPermission.mockResolvedValue("granted")
  service.lastKnownPosition.mockResolvedValue(null)
  // A promise that never settles leaves it to the timeout to end an attempt.
  service.currentPosition.mockReturnValue(new Promise(() => {}))
})
afterEach(() => jest.useRealTimers())

test.each([
  ["a remembered position does", null, uppsala, 0, 0],
  ["a service that never answers is asked twice", null, null, 6_000, 3],
  ["an older position ends the search after one try", lund, null, 3_000, 1],
])("an approximate position: %s", async (_, coordinates, remembered, time, errors) => {
  service.lastKnownPosition.mockResolvedValue(remembered)
  const userLocation = UserLocationModel.create({ coordinates })
  void userLocation.queryApproximateUserLocation()
  // Stops a millisecond short of the expected end, at 5,999 of 6,000 for two tries of three
  // seconds, where the query must still be pending. Math.max spares the first row a step of -1.
  await jest.advanceTimersByTimeAsync(Math.max(time - 1, 0))
  if (time > 0) expect(userLocation.approximateLocationStatus).toBe("pending")
  await jest.advanceTimersByTimeAsync(1)

  expect(userLocation).toMatchObject({
    approximateLocationStatus: "done",
    coordinates: remembered ?? coordinates,
    currentAccuracy: "low",
  })
  // Two timeouts and the closing report make three errors; with an older position, one timeout is
  // all.
  expect(reports).toHaveBeenCalledTimes(errors)

  await userLocation.queryApproximateUserLocation()
  expect(service.requestPermission).toHaveBeenCalledTimes(1)
})

test("a late answer is ignored, and an accurate position makes the approximate one needless", async () => {
  const userLocation = UserLocationModel.create()
  let answer = (_position: typeof lund) => {}
  service.currentPosition.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)))
  service.currentPosition.mockResolvedValueOnce(uppsala)

  const query = userLocation.queryAccurateUserLocation()
  await jest.advanceTimersByTimeAsync(3_000)
  // The first attempt has already lost to its timeout, so resolving it now must not replace the
  // second attempt's position.
  answer(lund)
  expect(await query).toBe("granted")
  expect(userLocation).toMatchObject({ coordinates: uppsala, currentAccuracy: "high" })

  service.requestPermission.mockClear()
  await userLocation.queryApproximateUserLocation()
  expect(userLocation.approximateLocationStatus).toBe("done")
  expect(service.requestPermission).not.toHaveBeenCalled()
})

test("without permission nothing is looked for", async () => {
  service.requestPermission.mockResolvedValue("denied")
  const userLocation = UserLocationModel.create()
  expect(await userLocation.queryAccurateUserLocation()).toBe("denied")
  await userLocation.queryApproximateUserLocation()
  expect(userLocation).toMatchObject({ approximateLocationStatus: "done", coordinates: null })
  expect(service.lastKnownPosition).not.toHaveBeenCalled()
})
