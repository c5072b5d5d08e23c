/*
 * Tests the map's opening region, its labels and the conditions for the partner's marker. The map
 * is driven through its own props: `moveTo` reports a finished move to a region of a given span,
 * and the screen works out the zoom from that.
 */
import { act, fireEvent, screen } from "@testing-library/react-native"
import { RootStoreProvider, type RootStore } from "@/models/root-store/RootStoreIndex"
import { showTestScreen } from "@/utils/navigation/showTestScreen"
import { logger } from "@/utils/logger/LoggerIndex"
import { ThemeWrapper } from "@/components/ThemeWrapper"
import { MapScreen } from "./MapScreen"

const locations = [
  { coordinates: { latitude: 59.33, longitude: 18.07 }, label: "Stockholm" },
  { coordinates: { latitude: 57.7, longitude: 11.97 }, label: "Göteborg" },
]
/**
 * A wider span means a lower zoom: 0.1 degrees count as zoomed in, 5 do not.
 */
const spanning = (span: number) => ({
  latitude: 59,
  longitude: 18,
  latitudeDelta: span,
  longitudeDelta: span,
})

/**
 * Stands in for the one store action that the marker calls.
 */
const setProp = jest.fn()
const store = { uiStore: { easterEggs: { setProp } } } as unknown as RootStore

const renderScreen = (showQVHunt?: boolean) =>
  showTestScreen(() => (
    <ThemeWrapper>
      <RootStoreProvider value={store}>
        <MapScreen route={{ params: { headerText: "Locations", locations, showQVHunt } }} />
      </RootStoreProvider>
    </ThemeWrapper>
  ))
const moveTo = (span: number) =>
  act(() => screen.getByLabelText("Map").props.onRegionChangeComplete(spanning(span)))
/**
 * Uses a query, which gives null for a missing marker where `getBy` would throw.
 */
const hiddenMarker = () => screen.queryByLabelText("Quovista")

// The flag is global and would otherwise leak into the next test.
afterEach(() => {
  __FLAGS__.QV_HUNT = false
})

test("opens on the first location and labels all", () => {
  renderScreen()
  screen.getByText("Stockholm")
  screen.getByText("Göteborg")
  expect(screen.getByLabelText("Map").props.initialRegion).toEqual({
    ...locations[0]!.coordinates,
    latitudeDelta: 0.1,
    longitudeDelta: 0.1,
  })
})

test.each([
  ["the flag is off", false, true],
  ["the caller does not ask for it", true, undefined],
])("hides the partner's marker while %s", (_, flag, showQVHunt) => {
  __FLAGS__.QV_HUNT = flag
  renderScreen(showQVHunt)
  // Zooms in first, so that the condition under test is the one thing that can hide the marker.
  moveTo(0.1)
  expect(hiddenMarker()).toBeNull()
})

test("shows the partner's marker while zoomed in, and takes a press for a find", () => {
  const record = jest.spyOn(logger, "record").mockResolvedValue(undefined)
  __FLAGS__.QV_HUNT = true
  renderScreen(true)
  // The opening region is already narrow enough, yet the marker waits for the map to report its
  // first move.
  expect(hiddenMarker()).toBeNull()
  moveTo(0.1)
  // The marker's handler calls `stopPropagation`, so the made-up event must have it.
  fireEvent(hiddenMarker()!, "press", { stopPropagation: () => {} })
  expect(setProp.mock.calls).toEqual([["qvHunt", "found"]])
  expect(record.mock.calls).toEqual([
    [{ type: "engagement", action: "opn", element: "map_mrk", target: "egg_qv" }],
  ])
  moveTo(5)
  expect(hiddenMarker()).toBeNull()
})
