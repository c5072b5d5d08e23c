import Supercluster from "supercluster"
import type { Region } from "@/platform/map/contract"
import { WINDOW_HEIGHT, WINDOW_WIDTH } from "@/theme/ThemeIndex"
import type { MapFeature, MarkerPoint, MarkerProperties } from "./MapFeature"

/** The zoom for very wide regions. */
export const MIN_ZOOM = 1
const MAX_ZOOM = 20
const MIN_POINTS = 2
const RADIUS = WINDOW_WIDTH * 0.06
const WIDE_REGION = 40

const TILE_SIZE = 256
const MAX_LATITUDE = 85

export type BBox = [west: number, south: number, east: number, north: number]

export const createClusterIndex = (points: MarkerPoint[]) =>
  new Supercluster<MarkerProperties>({
    minZoom: MIN_ZOOM,
    maxZoom: MAX_ZOOM,
    minPoints: MIN_POINTS,
    radius: RADIUS,
    extent: TILE_SIZE,
  }).load(points)

/** Reaches as far again as the region on every side, so that markers are there before they come into view. */
export const calculateBBox = ({ latitude, longitude, latitudeDelta, longitudeDelta }: Region): BBox => {
  const width = longitudeDelta < 0 ? longitudeDelta + 360 : longitudeDelta
  return [longitude - width, latitude - latitudeDelta, longitude + width, latitude + latitudeDelta]
}

/** How far down the square world map a latitude lies, from 0 to 1. */
const project = (latitude: number) => {
  const sine = Math.sin((Math.max(-MAX_LATITUDE, Math.min(MAX_LATITUDE, latitude)) * Math.PI) / 180)
  return 0.5 - Math.log((1 + sine) / (1 - sine)) / (4 * Math.PI)
}

/** The closest whole zoom at which the window shows all of the box. */
const fitBox = ([west, south, east, north]: BBox) => {
  const widest = WINDOW_WIDTH / (TILE_SIZE * ((east - west) / 360))
  const tallest = WINDOW_HEIGHT / (TILE_SIZE * (project(south) - project(north)))
  return Math.floor(Math.log2(Math.min(widest, tallest)))
}

export const getZoomLevel = ({ longitudeDelta }: Region, box: BBox, minZoom: number) =>
  longitudeDelta >= WIDE_REGION ? minZoom : Math.max(minZoom, fitBox(box))

export const getClusters = (index: Supercluster<MarkerProperties>, region: Region): MapFeature[] => {
  const box = calculateBBox(region)
  return index.getClusters(box, getZoomLevel(region, box, MIN_ZOOM))
}
