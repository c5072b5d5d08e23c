/*
 * Keeps a Leaflet polygon on the surrounding map for as long as the component is mounted, and
 * renders nothing itself.
 */
import { useEffect } from "react"
import type { MapPolygonProps } from "../contract"
import { useLeaflet } from "./LeafletContext"

export const Polygon = ({ coordinates, strokeColor, strokeWidth, fillColor }: MapPolygonProps) => {
  const { leaflet, map } = useLeaflet()

  // A change of any property removes the shape and draws another. Coordinates are compared by
  // identity, so a new array with equal corners also redraws it.
  useEffect(() => {
    const corners = coordinates.map(({ latitude, longitude }) => leaflet.latLng(latitude, longitude))
    const polygon = leaflet.polygon(corners, {
      interactive: false,
      color: strokeColor?.toString(),
      weight: strokeWidth,
      fillColor: fillColor?.toString(),
      fillOpacity: 1,
    })
    polygon.addTo(map)
    return () => {
      polygon.remove()
    }
  }, [leaflet, map, coordinates, strokeColor, strokeWidth, fillColor])

  return null
}
