/*
 * Renders the job map over a handmade store and presses its markers. `createJob` and `openMap`
 * supply just the parts of the jobs and stores that these tests need, and `usePush` is mocked to
 * show where a press leads. One test gives a job two offices, the other gives two jobs the same
 * office, which the map gathers under one marker.
 */
import { fireEvent, screen } from "@testing-library/react-native"
import { ThemeWrapper } from "@/components/ThemeWrapper"
import { type RootStore, RootStoreProvider } from "@/models/root-store/RootStoreIndex"
import { logger } from "@/utils/logger/LoggerIndex"
import { showTestScreen } from "@/utils/navigation/showTestScreen"
import { usePush } from "@/utils/navigation/usePush"
import { JobMap } from "./JobMap"

jest.mock("@/utils/navigation/usePush", () => ({ usePush: jest.fn() }))

/**
 * The two lie 4.5 degrees of latitude apart, and the first test relies on each getting its own
 * pin.
 */
const tower = { key: "tower", coordinates: { latitude: 59.33, longitude: 18.07 } }
const north = { key: "north", coordinates: { latitude: 63.83, longitude: 20.26 } }

const createJob = (key: string, locationList: (typeof tower)[]) => ({
  key,
  title: key,
  locationList,
  locationByKey: (locationKey: string) => locationList.find((location) => location.key === locationKey),
  record: jest.fn(),
  recordImpression: jest.fn(),
  recordInteraction: jest.fn(),
})

const openMap = (jobs: ReturnType<typeof createJob>[]) => {
  const push = jest.fn()
  jest.mocked(usePush).mockReturnValue(push)
  const jobStore = {
    // An arrow function over `jobs`, because `JobMap` takes it off the store and calls it by
    // itself.
    jobByKey: (key: string) => jobs.find((job) => job.key === key),
    filteredLocations: jobs.flatMap((job) => job.locationList.map((location) => ({ ...location, job }))),
    setModalJob: jest.fn(),
  }
  // `hasSubjectAreas` has to be true, or a press would stop at the onboarding header and open no
  // sheet.
  const store = {
    accountService: { account: { hasSubjectAreas: true } },
    jobStore,
    uiStore: { jobSheetWillDismiss: false, setJobSheetWillDismiss: () => {} },
    userLocation: { approximateLocationStatus: "done", queryApproximateUserLocation: () => {} },
  }
  showTestScreen(() => (
    <ThemeWrapper>
      <RootStoreProvider value={store as unknown as RootStore}>
        <JobMap isVisible />
      </RootStoreProvider>
    </ThemeWrapper>
  ))
  return { jobStore, push }
}

test("opens a job at the pressed one of its offices", () => {
  jest.spyOn(logger, "error").mockImplementation(() => {}) // this map can't move
  const job = createJob("Engineer", [tower, north])
  const { jobStore } = openMap([job])
  const pins = screen.getAllByLabelText("Engineer")
  // Both pins are labelled with the job's title, so only the coordinates tell them apart.
  const northern = pins.find(({ props }) => props.coordinate.latitude === north.coordinates.latitude)!
  fireEvent(northern, "press", { stopPropagation: () => {}, nativeEvent: { id: "Engineer" } })
  // `tower` comes first in the list and is what the handler falls back to. Getting `north` shows
  // that the pressed pin's own key has reached it.
  expect(jobStore.setModalJob.mock.calls).toEqual([[{ job, selectedLocation: north }]])
  expect(job.recordInteraction.mock.calls).toEqual([["click"]])
})

test("lists the jobs of one office", () => {
  const { push } = openMap([createJob("Engineer", [tower]), createJob("Cook", [tower])])
  fireEvent.press(screen.getByLabelText("2 places"))
  const parameters = {
    jobKeys: ["Engineer", "Cook"],
    recordContext: "comp_lctn",
    selectedLocationKey: "tower",
  }
  expect(push.mock.calls).toEqual([["jobs", parameters]])
})
