/*
 * Tests when labels show and which markers are reported. The regions lie just at and just past the
 * limit for labels, and `renderHandler` collects each report as a string of joined keys. Its
 * `update` and `move` stand in for the map's two callbacks.
 */
import { act } from "@testing-library/react-native"
import type { Region } from "@/platform/map/contract"
import { WINDOW_WIDTH } from "@/theme/ThemeIndex"
import { renderHookInScreen } from "@/utils/navigation/renderHookInScreen"
import type { ViewToken } from "../clustering/MapFeature"
import { getZoomLevel } from "./getZoomLevel"
import { useRegionChangeHandler } from "./useRegionChangeHandler"

/**
 * The zoom formula solved for the delta: 2048 is 2 to the power of 11, and the formula adds 1,
 * which gives zoom 12.
 */
const THRESHOLD = (360 * (WINDOW_WIDTH / 256)) / 2048
const regionOf = (longitudeDelta: number): Region => ({
  latitude: 59,
  longitude: 18,
  latitudeDelta: longitudeDelta,
  longitudeDelta,
})
const street = regionOf(THRESHOLD)
/**
 * One percent wider gives a zoom of about 11.99, just too far out for labels.
 */
const country = regionOf(THRESHOLD * 1.01)

const token = (locationKey: string, isViewable = true): ViewToken => ({
  identifier: "company",
  locationKey,
  isViewable,
})
const [a, b, c] = [token("a"), token("b"), token("c")]

const renderHandler = (initialProps: { region?: Region; isVisible: boolean }) => {
  const reports: string[] = []
  const screen = renderHookInScreen(
    ({ region, isVisible }: { region?: Region; isVisible: boolean }) =>
      useRegionChangeHandler(
        (tokens) => reports.push(tokens.map((each) => each.locationKey).join()),
        region,
        isVisible,
      ),
    { initialProps },
  )
  return {
    ...screen,
    // Empties the list, so that each call returns only the reports since the last one.
    takeReports: () => reports.splice(0),
    update: (viewableItems: ViewToken[]) =>
      act(() => screen.result.current.clusterUpdateHandler({ viewableItems, changed: [] })),
    move: (region: Region, viewableItems: ViewToken[], changed: ViewToken[]) =>
      act(() => screen.result.current.regionChangeHandler(region, { viewableItems, changed })),
  }
}

test("labels start at zoom 12", () => {
  expect(getZoomLevel(street)).toBeCloseTo(12)
  expect(getZoomLevel(country)).toBeLessThan(12)
})

test("reports all markers in view when labels appear, then only those that come into view", () => {
  // The map is visible before it has markers, so the first update brings the report that was
  // waiting.
  const { result, update, move, takeReports } = renderHandler({ region: street, isVisible: true })
  update([a])
  expect(takeReports()).toEqual(["a"])

  move(country, [a, b], [b])
  expect(result.current.showLabels).toBe(false)
  expect(takeReports()).toEqual([])

  // Nothing has changed in view, yet both markers are reported, because their labels were hidden
  // until now.
  move(street, [a, b], [])
  expect(result.current.showLabels).toBe(true)
  // The token for "a" has left the view and must not be reported.
  move(street, [b, c], [c, token("a", false)])
  expect(takeReports()).toEqual(["a,b", "c"])
})

test("decides once for the first region that comes later", () => {
  const { result, rerender } = renderHandler({ isVisible: true })
  // Without a region, the default delta decides.
  expect(result.current.showLabels).toBe(true)
  rerender({ region: country, isVisible: true })
  expect(result.current.showLabels).toBe(false)
  // A later region is left to `regionChangeHandler`, so this one changes nothing.
  rerender({ region: street, isVisible: true })
  expect(result.current.showLabels).toBe(false)
})

test("reports what is in view when the map shows and at each return to it, and nothing while it is hidden", () => {
  const { rerender, update, takeReports, cover, uncover } = renderHandler({
    region: street,
    isVisible: false,
  })
  // Only stored, and reported once the map becomes visible.
  update([a, b])
  expect(takeReports()).toEqual([])
  rerender({ region: street, isVisible: true })
  expect(takeReports()).toEqual(["a,b"])
  cover()
  uncover()
  expect(takeReports()).toEqual(["a,b"])
  rerender({ region: street, isVisible: false })
  cover()
  uncover()
  expect(takeReports()).toEqual([])
})
