import { Dimensions } from "react-native"
import Supercluster from "supercluster"
import type { Region } from "@/platform/map/contract"
import { WINDOW_WIDTH } from "@/theme/ThemeIndex"
import {
  type Cluster,
  isMarkerPoint,
  type MapFeature,
  type MarkerPoint,
  type MarkerProperties,
} from "./MapFeature"

/** The zoom for very wide regions. */
export const MIN_ZOOM = 1
const MAX_ZOOM = 20
const MIN_POINTS = 2
const RADIUS = WINDOW_WIDTH * 0.06
const WIDE_REGION = 40

/** The zoom levels that are grouped together. */
const ZOOM_BANDS = [
  { minZoom: MIN_ZOOM, maxZoom: 7 },
  { minZoom: 8, maxZoom: 11 },
  { minZoom: 12, maxZoom: 15 },
  { minZoom: 16, maxZoom: MAX_ZOOM },
]
/** Milliseconds from one band to the next, which leave the screen its turn. */
const BAND_INTERVAL = 200

const TILE_SIZE = 256
const MAX_LATITUDE = 85

export type BBox = [west: number, south: number, east: number, north: number]

/** In degrees. A region across the date line may come with a negative span. */
export const getWidth = ({ longitudeDelta }: Region) =>
  longitudeDelta < 0 ? longitudeDelta + 360 : longitudeDelta

/** Reaches as far again as the region on every side, so that markers are there before they come into view. */
export const calculateBBox = (region: Region): BBox => {
  const { latitude, longitude, latitudeDelta } = region
  const width = getWidth(region)
  return [longitude - width, latitude - latitudeDelta, longitude + width, latitude + latitudeDelta]
}

/** How far down the square world map a latitude lies, from 0 to 1. */
const project = (latitude: number) => {
  const sine = Math.sin((Math.max(-MAX_LATITUDE, Math.min(MAX_LATITUDE, latitude)) * Math.PI) / 180)
  return 0.5 - Math.log((1 + sine) / (1 - sine)) / (4 * Math.PI)
}

/** The closest whole zoom at which the window shows all of the box. */
const fitBox = ([west, south, east, north]: BBox) => {
  const { width, height } = Dimensions.get("window")
  const widest = width / (TILE_SIZE * ((east - west) / 360))
  const tallest = height / (TILE_SIZE * (project(south) - project(north)))
  return Math.floor(Math.log2(Math.min(widest, tallest)))
}

export const getZoomLevel = ({ longitudeDelta }: Region, box: BBox, minZoom: number) =>
  longitudeDelta >= WIDE_REGION ? minZoom : Math.max(minZoom, fitBox(box))

/** Groups the points band by band: for all zoom levels in one go, thousands of them would hold up the screen. */
export const createClusterIndex = (points: MarkerPoint[]) => {
  const bands = ZOOM_BANDS.map((levels) => {
    const options = { ...levels, minPoints: MIN_POINTS, radius: RADIUS, extent: TILE_SIZE }
    let groups: Supercluster<MarkerProperties> | undefined
    return { ...levels, load: () => (groups ??= new Supercluster<MarkerProperties>(options).load(points)) }
  })
  const getGroups = (zoom: number) => (bands.find(({ maxZoom }) => zoom <= maxZoom) ?? bands.at(-1)!).load()

  return {
    /** Has every band ready before the map comes to it. The result calls that off. */
    loadAhead() {
      const timers = bands.map(({ load }, position) => setTimeout(load, position * BAND_INTERVAL))
      return () => timers.forEach(clearTimeout)
    },
    getClusters(region: Region): MapFeature[] {
      const box = calculateBBox(region)
      const zoom = getZoomLevel(region, box, MIN_ZOOM)
      return getGroups(zoom)
        .getClusters(box, zoom)
        .map((feature) => (isMarkerPoint(feature) ? feature : { ...feature, zoom }))
    },
    getLeaves: ({ zoom, properties }: Cluster) => getGroups(zoom).getLeaves(properties.cluster_id, Infinity),
  }
}
