/*
 * Checks how the clustered map groups its markers, reports the single ones in view and reacts to a
 * press on a group. Each test draws the same three places and drives the map by calling its
 * handlers directly, since no real map moves here. What the map tells comes back through mocks,
 * for the callbacks as well as for the zoom.
 */
import { createRef } from "react"
import { act, render, screen } from "@testing-library/react-native"
import { View } from "react-native"
import type { MapHandle } from "@/platform/map/contract"
import { ThemeWrapper } from "../ThemeWrapper"
import { ClusteredMapView, type ClusteredMapViewProps } from "./ClusteredMapView"
import { MapMarker } from "./marker/MapMarker"

const wide = { latitude: 59.5, longitude: 17.5, latitudeDelta: 4, longitudeDelta: 4 }
const close = { latitude: 59.335, longitude: 18.06, latitudeDelta: 0.02, longitudeDelta: 0.02 }

/**
 * The first two lie about 0.01 degrees apart, and so form a group in the wide region but not in
 * the close one. The third is some 1.5 degrees further west and stays single.
 */
const places = {
  bank: { latitude: 59.333, longitude: 18.065 },
  studio: { latitude: 59.34, longitude: 18.055 },
  robotics: { latitude: 59.61, longitude: 16.54 },
}
const markers = Object.entries(places).map(([key, coordinate]) => (
  <MapMarker key={key} testID={key} identifier={`company-${key}`} locationKey={key} coordinate={coordinate} />
))

const renderMap = (props: ClusteredMapViewProps = {}) => {
  const onClusterUpdate = jest.fn()
  const onRegionChangeComplete = jest.fn()
  const ref = createRef<MapHandle>()
  const fitToCoordinates = jest.fn()
  render(
    <ClusteredMapView
      ref={ref}
      testID="map"
      initialRegion={wide}
      onClusterUpdate={onClusterUpdate}
      onRegionChangeComplete={onRegionChangeComplete}
      {...props}
    >
      {markers}
      <View testID="other" />
    </ClusteredMapView>,
    { wrapper: ThemeWrapper },
  )
  // The handle exists only once the map is mounted, so its method is replaced after the render.
  // The zoom must go through this same handle to be recorded.
  Object.assign(ref.current!, { fitToCoordinates })
  const moveTo = (region: typeof wide | undefined) =>
    act(() => screen.getByTestId("map").props.onRegionChangeComplete(region, { isGesture: true }))
  const pressCluster = (name: string) => act(() => screen.getByLabelText(name).props.onPress())
  return { onClusterUpdate, onRegionChangeComplete, fitToCoordinates, moveTo, pressCluster }
}

/**
 * What the map reports for a marker; with `false`, for one that is no longer shown singly.
 */
const token = (key: string, isViewable = true) => ({
  identifier: `company-${key}`,
  locationKey: key,
  isViewable,
})

test("groups markers, and tells which single ones come into view and leave it", () => {
  const { onClusterUpdate, onRegionChangeComplete, moveTo } = renderMap()
  screen.getByLabelText("2 places")
  screen.getByTestId("robotics")
  screen.getByTestId("other")
  expect(screen.queryByTestId("bank")).toBeNull()
  expect(onClusterUpdate.mock.lastCall).toEqual([
    { viewableItems: [token("robotics")], changed: [token("robotics")] },
  ])

  // The close region reaches from 59.325 to 59.345 and from 18.05 to 18.07: it holds the two
  // grouped places, which now stand alone, and leaves out the third.
  moveTo(close)
  expect(screen.queryByLabelText("2 places")).toBeNull()
  expect(onRegionChangeComplete.mock.lastCall).toEqual([
    close,
    {
      isGesture: true,
      viewableItems: expect.arrayContaining([token("bank"), token("studio")]),
      changed: [expect.anything(), expect.anything(), token("robotics", false)],
    },
  ])

  // The same region again: the callback still runs, but no marker has changed.
  moveTo(close)
  expect(onRegionChangeComplete.mock.lastCall[1].changed).toEqual([])

  // The two places are within the wide region too. They count as gone because a group has taken
  // them in.
  moveTo(wide)
  expect(onRegionChangeComplete.mock.lastCall[1].changed).toEqual([
    token("robotics"),
    expect.objectContaining({ isViewable: false }),
    expect.objectContaining({ isViewable: false }),
  ])

  // A move without a region is dropped, so the count stays at the three moves before it.
  moveTo(undefined)
  expect(onRegionChangeComplete).toHaveBeenCalledTimes(3)
})

test("zooms into a pressed group unless the caller prevents it", () => {
  let isPrevented = false
  // Reads the flag at each press, so one render serves both cases.
  const onClusterPress = jest.fn((_cluster, _leaves, preventDefault) => isPrevented && preventDefault())
  const { fitToCoordinates, pressCluster } = renderMap({ onClusterPress })

  pressCluster("2 places")
  const edgePadding = { top: 100, right: 100, bottom: 50, left: 100 }
  expect(fitToCoordinates.mock.calls).toEqual([
    [expect.arrayContaining([places.bank, places.studio]), { edgePadding }],
  ])
  expect(onClusterPress.mock.lastCall![1].map((leaf: { id: string }) => leaf.id).sort()).toEqual([
    "bank",
    "studio",
  ])

  // The count of one is from the first press: the prevented one adds no zoom.
  isPrevented = true
  pressCluster("2 places")
  expect(fitToCoordinates).toHaveBeenCalledTimes(1)
})

test("a group that fills its part of the map already is zoomed into all the same", () => {
  const { fitToCoordinates, moveTo, pressCluster } = renderMap()
  // Tall enough for the two to stay a group
  moveTo({ ...close, latitudeDelta: 4, longitudeDelta: 0.02 })
  pressCluster("2 places")
  // The expected corners span half of the region around the group's centre. In latitude that is
  // 59.3365 plus and minus 1, from a delta of 4; in longitude 18.06 plus and minus 0.005, from
  // 0.02, which is just the extent of the two markers. Fitting to the markers alone would
  // therefore bring the map no closer.
  const corner = (latitude: number, longitude: number) => ({
    latitude: expect.closeTo(latitude, 3),
    longitude: expect.closeTo(longitude, 3),
  })
  expect(fitToCoordinates.mock.calls).toEqual([[[corner(58.3365, 18.055), corner(60.3365, 18.065)], {}]])
})

// Uses the wide region, where two of the places would otherwise be a group.
test("draws every marker when it must not group them", () => {
  const { moveTo } = renderMap({ disableClustering: true })
  moveTo(wide)
  Object.keys(places).forEach((key) => screen.getByTestId(key))
  expect(screen.queryByLabelText("2 places")).toBeNull()
})
