import { calculateBBox, getZoomLevel, MIN_ZOOM } from "./clusterIndex"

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
  expect(getZoomLevel(region, calculateBBox(region), MIN_ZOOM)).toBe(zoom)
})
