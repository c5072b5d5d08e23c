import type { LatLng } from "@/platform/map/contract"

/** An office of what the map shows. */
export type MapPin = {
  key: string
  coordinate: LatLng
  /** The key of the company or job. */
  identifier: string
  label: string
  locationKey: string
}
