/*
 * Checks the cluster index against real supercluster grouping: the box around a region, the zoom
 * chosen for it, the leaves of each group and the calling off of work planned ahead. Regions are
 * all centred on latitude 60 and longitude 18, so only their spans differ.
 */
import Supercluster from "supercluster"
import { calculateBBox, createClusterIndex, getZoomLevel, MIN_ZOOM } from "./clusterIndex"
import { isMarkerPoint, type MarkerPoint } from "./MapFeature"

const at = (longitudeDelta: number, latitudeDelta = longitudeDelta) => ({
  latitude: 60,
  longitude: 18,
  latitudeDelta,
  longitudeDelta,
})

test.each([
  ["twice the region", at(2, 1), [16, 59, 20, 61]],
  ["a span across the date line", at(-350, 1), [8, 59, 28, 61]],
])("clusters %s", (_, region, box) => {
  // The negative span becomes -350 + 360 = 10 degrees, which gives 18 - 10 = 8 and 18 + 10 = 28.
  expect(calculateBBox(region)).toEqual(box)
})

// The test window is 750 x 1334: at zoom 0 the world is 256 wide, and each level doubles it.
test.each([
  ["very wide", at(40), MIN_ZOOM],
  ["narrower", at(20), 4],
  ["half of that", at(10), 5],
  ["too tall for its width", at(10, 70), 3],
  ["of a street", at(0.01), 15],
])("takes the zoom of a region that is %s", (_, region, zoom) => {
  // For the span of 20 the box is 40 degrees wide, a ninth of the world: 750 / 28.4 is about 26.4.
  // The height allows only about 19.6, whose log2 is 4.29, so the zoom is 4.
  expect(getZoomLevel(region, calculateBBox(region), MIN_ZOOM)).toBe(zoom)
})

const point = (index: number, longitude: number): MarkerPoint => ({
  type: "Feature",
  id: index,
  geometry: { type: "Point", coordinates: [longitude, 60] },
  properties: { point_count: 0, key: index, index, coordinate: { latitude: 60, longitude } },
})

test("at every zoom, groups hold their own markers, also after the map has moved on", () => {
  // Two on one spot, and the others ever further from it
  const offsets = [0, 0, 0.00001, 0.0001, 0.001, 0.01, 0.1, 1]
  const index = createClusterIndex(offsets.map((offset, position) => point(position, 18 + offset)))
  // Halves from 80 degrees down to about 0.0003.
  const spans = Array.from({ length: 19 }, (_, level) => 80 / 2 ** level)
  // All regions are read before any leaves, so each group has to find its band by its own zoom and
  // not by the last region.
  const levels = spans.map((span) => ({ span, features: index.getClusters(at(span)) }))

  for (const { span, features } of levels) {
    const groups = features.map((feature) => (isMarkerPoint(feature) ? [feature] : index.getLeaves(feature)))
    const ids = groups.map((group) => group.map(({ id }) => id))
    // The box reaches one span to each side. At 0.625 degrees the marker at offset 1 falls
    // outside, which leaves ids 0 to 6.
    expect(ids.flat().sort()).toEqual(offsets.flatMap((offset, id) => (offset <= span ? [id] : [])))
    // Two markers on one spot must share a group however close the map is.
    expect(ids).toContainEqual(expect.arrayContaining([0, 1]))
  }
})

test("groups nothing more once it is called off", () => {
  jest.useFakeTimers()
  const group = jest.spyOn(Supercluster.prototype, "load")
  const callOff = createClusterIndex([point(0, 18)]).loadAhead()
  // Runs only the first band's timer; the other three are still waiting when they are called off.
  jest.advanceTimersToNextTimer()
  callOff()
  jest.runAllTimers()
  jest.useRealTimers()
  expect(group).toHaveBeenCalledTimes(1)
})
