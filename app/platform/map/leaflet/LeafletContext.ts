import { createContext, useContext } from "react"
import type * as Leaflet from "leaflet"

export type LeafletMap = { leaflet: typeof Leaflet; map: Leaflet.Map }

export const LeafletContext = createContext<LeafletMap | null>(null)

/** The map around a marker or shape. Maps draw their content only once they are ready. */
export const useLeaflet = () => {
  const value = useContext(LeafletContext)
  if (!value) throw new Error("Markers and shapes stand inside a map")
  return value
}
