import { act, fireEvent, screen, waitFor } from "@testing-library/react-native"
import { observable, runInAction } from "mobx"
import Supercluster from "supercluster"
import { ThemeWrapper } from "@/components/ThemeWrapper"
import { type RootStore, RootStoreProvider } from "@/models/root-store/RootStoreIndex"
import * as device from "@/platform/device/device"
import type { LatLng } from "@/platform/map/contract"
import { logger } from "@/utils/logger/LoggerIndex"
import { showTestScreen } from "@/utils/navigation/showTestScreen"
import { usePush } from "@/utils/navigation/usePush"
import { CareerOnboardingContextProvider } from "../../career-onboarding/CareerOnboardingContext"
import { CompanyMap } from "./CompanyMap"

jest.mock("@/utils/navigation/usePush", () => ({ usePush: jest.fn() }))

/**
 * The name has to start with "mock": Jest lifts the mock factories above this line, and lets them
 * refer only to outer variables named that way. It is read when a handle is made, by which time it
 * exists.
 */
const mockMap = {
  animateCamera: jest.fn(),
  pointForCoordinate: jest.fn(),
  coordinateForPoint: jest.fn(),
  fitToCoordinates: jest.fn(),
}
jest.mock("react-native-maps", () => {
  const { createElement, forwardRef, useImperativeHandle } = require("react")
  const { View } = require("react-native")
  // Builds a plain view whose ref gives the handle instead of the view, as the component calls the
  // map's methods through its ref. The props end up on the view, where tests can read and call
  // them.
  const withHandle = (getHandle: () => object) =>
    forwardRef((props: object, ref: React.Ref<object>) => {
      useImperativeHandle(ref, getHandle)
      return createElement(View, props)
    })
  return {
    __esModule: true,
    default: withHandle(() => mockMap),
    Marker: withHandle(() => ({ redraw: () => {} })),
    Callout: View,
  }
})

/**
 * The castle and the tower are 0.01 degrees apart, near enough to be grouped at first, while the
 * north is more than four degrees away.
 */
const offices = {
  castle: { latitude: 59.34, longitude: 18.08 },
  north: { latitude: 63.83, longitude: 20.26 },
  tower: { latitude: 59.33, longitude: 18.07 },
}
type Office = keyof typeof offices

const createCompany = (key: string, keys: Office[]) =>
  createCompanyAt(
    key,
    keys.map((office) => ({ key: office, coordinates: offices[office] })),
  )

/**
 * Takes any places, for tests that need more than the three named offices. The profile finds
 * offices by key in the same list that the store gives out.
 */
const createCompanyAt = (key: string, places: { key: string; coordinates: LatLng }[]) => {
  const locations = places.map((place) => ({ ...place, loggerMeta: { office_location_key: place.key } }))
  const profile = { locationByKey: (key: string) => locations.find((location) => location.key === key) }
  return { key, name: key, profile, locations, record: jest.fn(), recordImpression: jest.fn() }
}

const openMap = (companies: ReturnType<typeof createCompany>[], hasSubjectAreas = true) => {
  const highlight = jest.fn()
  const push = jest.fn()
  jest.mocked(usePush).mockReturnValue(push)
  // A shallow box keeps the companies as the plain objects they are, mocks included, and reacts
  // when the whole list is replaced.
  const shown = observable.box(companies, { deep: false })
  const companyStore = {
    // Looks in the list given at the start, not in the filtered one, so a company that comes in
    // through filter can't be looked up here.
    companyByKey: (key: string) => companies.find((company) => company.key === key),
    // A getter, so that it reads the box each time and an observer that uses it follows the
    // filter.
    get filteredLocations() {
      return shown.get().flatMap((company) => company.locations.map((location) => ({ ...location, company })))
    },
    setSelectedCompany: jest.fn(),
  }
  // Observable, because the map has to react when the sheet is about to close.
  const uiStore = observable({
    companySheetWillDismiss: false,
    setCompanySheetWillDismiss(willDismiss: boolean) {
      uiStore.companySheetWillDismiss = willDismiss
    },
  })
  const userLocation = { approximateLocationStatus: "done", queryApproximateUserLocation: () => {} }
  const store = { accountService: { account: { hasSubjectAreas } }, companyStore, uiStore, userLocation }
  const onboarding = { highlightOnboardingHeader: false, setHighlightOnboardingHeader: highlight }
  const { cover, uncover } = showTestScreen(() => (
    <ThemeWrapper>
      <RootStoreProvider value={store as unknown as RootStore}>
        <CareerOnboardingContextProvider value={onboarding}>
          <CompanyMap isVisible />
        </CareerOnboardingContextProvider>
      </RootStoreProvider>
    </ThemeWrapper>
  ))
  // Pins are found by their label and pressed with the same text as id, which works because these
  // companies have their key for a name.
  const pressPin = (id: string) =>
    fireEvent(screen.getByLabelText(id), "press", {
      stopPropagation: () => {},
      nativeEvent: { id, coordinate: { latitude: 0, longitude: 0 } },
    })
  // The change runs in a MobX action, and act lets React redraw before the test goes on.
  const filter = (next: typeof companies) => act(() => runInAction(() => shown.set(next)))
  return { companyStore, uiStore, highlight, push, pressPin, filter, cover, uncover }
}

beforeEach(() => {
  jest.clearAllMocks()
  mockMap.pointForCoordinate.mockResolvedValue({ x: 100, y: 200 })
  // Gives a point's y back as latitude, so that the camera's target can be worked out from points
  // on the screen.
  mockMap.coordinateForPoint.mockImplementation(async ({ y }) => ({ latitude: y, longitude: 0 }))
})

test("shows the pressed office above its company's sheet, and returns to it as the sheet closes", async () => {
  const energy = createCompany("Energy", ["north"])
  const { companyStore, uiStore, pressPin } = openMap([energy])
  // The window's 1334 points, less what covers the map: see the layout of the career tab.
  const offset = (1334 - 383) / 2

  pressPin("Energy")
  expect(companyStore.setSelectedCompany.mock.calls).toEqual([[energy]])
  expect(energy.record.mock.lastCall).toEqual([
    expect.objectContaining({
      context: "comp_map",
      target: "comp_lctn",
      entities: { officeLocationKey: "north" },
      metadata: { office_location_key: "north", has_subject_area: true },
    }),
  ])
  // The pin is at y 200 and the offset is 475.5, so the camera centres on 675.5. A centre below
  // the office moves the office up, above the sheet. The two map calls before it are asynchronous,
  // hence the wait.
  await waitFor(() =>
    expect(mockMap.animateCamera.mock.calls).toEqual([
      [{ center: { latitude: 200 + offset, longitude: 0 } }, { duration: 150 }],
    ]),
  )

  // On closing, the camera goes to the office itself. A second closing without a new press must
  // not move it again, so the count stays at two.
  act(() => uiStore.setCompanySheetWillDismiss(true))
  expect(mockMap.animateCamera.mock.lastCall).toEqual([{ center: offices.north }, { duration: 300 }])
  act(() => uiStore.setCompanySheetWillDismiss(false))
  act(() => uiStore.setCompanySheetWillDismiss(true))
  expect(mockMap.animateCamera).toHaveBeenCalledTimes(2)
})

// The second press is answered first. Its target is 2000 plus the offset, while the late answer
// for the first pin would give less than 2000 and must move nothing.
test("stays with the pin that was pressed last, whatever the map answers first", async () => {
  // Collects the resolvers, so that the test decides in which order the map answers.
  const answers: ((point: { x: number; y: number }) => void)[] = []
  mockMap.pointForCoordinate.mockImplementation(() => new Promise((resolve) => answers.push(resolve)))
  const { pressPin } = openMap([createCompany("Energy", ["north"]), createCompany("Bank", ["tower"])])
  pressPin("Energy")
  pressPin("Bank")
  await act(async () => answers[1]!({ x: 0, y: 2000 }))
  await act(async () => answers[0]!({ x: 0, y: 1000 }))
  expect(mockMap.animateCamera).toHaveBeenCalledTimes(1)
  expect(mockMap.animateCamera.mock.lastCall[0].center.latitude).toBeGreaterThan(2000)
})

// The company is selected without waiting for the camera. A missing point ends in a logged error,
// not in a failed press.
test("opens the company all the same when the map can't move", async () => {
  const error = jest.spyOn(logger, "error").mockImplementation(() => {})
  mockMap.pointForCoordinate.mockResolvedValue(undefined)
  const { companyStore, pressPin } = openMap([createCompany("Energy", ["north"])])
  pressPin("Energy")
  expect(companyStore.setSelectedCompany).toHaveBeenCalledTimes(1)
  await waitFor(() => expect(error.mock.lastCall).toEqual([new Error("Could not get point for coordinate")]))
  expect(mockMap.animateCamera).not.toHaveBeenCalled()
})

// The press is still recorded, with has_subject_area false, but no company is selected.
test("points students without subject areas to the header that asks for them", () => {
  const energy = createCompany("Energy", ["north"])
  const { companyStore, highlight, pressPin } = openMap([energy], false)
  pressPin("Energy")
  expect(highlight.mock.calls).toEqual([[true]])
  expect(companyStore.setSelectedCompany).not.toHaveBeenCalled()
  expect(energy.record.mock.lastCall[0].metadata.has_subject_area).toBe(false)
})

// Zooming can't part offices with equal coordinates, so such a group opens as a list of companies.
// The castle and the tower do differ, so that group makes the map fit their coordinates instead.
test("lists the companies of one house, and zooms into any other group", () => {
  const house = [createCompany("Bank", ["tower"]), createCompany("Law", ["tower"])]
  const { push } = openMap([...house])
  fireEvent.press(screen.getByLabelText("2 places"))
  expect(push.mock.calls).toEqual([["companies", { companyKeys: ["Bank", "Law"] }]])
  expect(mockMap.fitToCoordinates).not.toHaveBeenCalled()
  // Clears the first map away, as the second one has a group with the same label.
  screen.unmount()

  const next = openMap([createCompany("Bank", ["tower"]), createCompany("Ships", ["castle"])])
  fireEvent.press(screen.getByLabelText("2 places"))
  expect(next.push).not.toHaveBeenCalled()
  expect(mockMap.fitToCoordinates).toHaveBeenCalledTimes(1)
})

// Coming back alone keeps the map. Pins that change after that, but before the map reports it is
// ready, bring a new one, which must start at the last region seen. Once onMapReady has been
// called, a change of pins keeps the same map.
test("draws Android's map anew, where it was, for pins that change before it is back in view", async () => {
  jest.replaceProperty(device, "DEVICE_PLATFORM", "android")
  const [energy, ships, bank] = [
    createCompany("Energy", ["north"]),
    createCompany("Ships", ["castle"]),
    createCompany("Bank", ["tower"]),
  ]
  const { filter, cover, uncover } = openMap([energy])
  const map = () => screen.getByLabelText("Map")
  const first = map()
  const region = { latitude: 60, longitude: 18, latitudeDelta: 9, longitudeDelta: 9 }
  // Tells the component where the student has moved to, which is what the new map's initial region
  // is compared with.
  act(() => first.props.onRegionChangeComplete(region, {}))

  await cover()
  await uncover()
  expect(map()).toBe(first)
  filter([ships])
  await screen.findByLabelText("Ships")
  const second = map()
  expect(second).not.toBe(first)
  expect(second.props.initialRegion).toEqual(region)

  act(() => second.props.onMapReady())
  filter([bank])
  await screen.findByLabelText("Bank")
  expect(map()).toBe(second)
})

test("groups 10,000 offices in steps, not again when it moves, and draws only those in view", () => {
  jest.useFakeTimers()
  // The spy is on the prototype, so it counts the loads of every Supercluster instance.
  const group = jest.spyOn(Supercluster.prototype, "load")
  // A grid of 100 by 100 offices, 0.1 degrees apart: number 250 is at latitude 56.2 and longitude
  // 17.
  const chain = Array.from({ length: 10_000 }, (_, index) => ({
    key: `shop ${index}`,
    coordinates: { latitude: 56 + Math.floor(index / 100) / 10, longitude: 12 + (index % 100) / 10 },
  }))
  openMap([createCompanyAt("Chain", chain)])
  expect(group).toHaveBeenCalledTimes(1)
  // One load has been made on opening. Running the timers lets the later steps finish, and the
  // count is then cleared so that the last check covers moves alone.
  act(() => jest.advanceTimersByTime(1000))
  jest.useRealTimers()
  group.mockClear()

  const moveTo = (delta: number) =>
    act(() =>
      screen
        .getByLabelText("Map")
        .props.onRegionChangeComplete(
          { latitude: 59, longitude: 18, latitudeDelta: delta, longitudeDelta: delta },
          {},
        ),
    )
  // Into the zoom that shows the pins' labels, and out again
  moveTo(0.25)
  // A view of 0.25 degrees spans about three offices each way, so a limit of 50 leaves room for a
  // margin but not for drawing the whole grid.
  expect(screen.getAllByLabelText("Chain").length).toBeLessThan(50)
  screen.getAllByText("Chain")
  moveTo(17)
  // Zoomed out, the offices are all in groups and no single pin is left. The query variant is used
  // because the get variant throws when it finds nothing.
  expect(screen.queryAllByLabelText("Chain")).toEqual([])
  expect(group).not.toHaveBeenCalled()
})
