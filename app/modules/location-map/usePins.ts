import { useState } from "react"
import { compareStructural, computed } from "mobx"
import type { LatLng } from "@/platform/map/contract"
import type { MapPin } from "./MapPin"

type Place = { key: string; coordinates: LatLng }

/**
 * The pins of an observer. They are the same list until something about them changes, and not each time that a store
 * takes in one of the records: the map takes its time to group thousands.
 */
export const usePins = <Location extends Place>(
  getLocations: () => readonly Location[],
  getOwner: (location: Location) => Pick<MapPin, "identifier" | "label">,
) => {
  const [pins] = useState(() =>
    computed(
      () =>
        getLocations().map((location): MapPin => {
          const { latitude, longitude } = location.coordinates
          const owner = getOwner(location)
          const key = `${location.key}_${owner.identifier}`
          return { key, locationKey: location.key, coordinate: { latitude, longitude }, ...owner }
        }),
      { equals: compareStructural },
    ),
  )
  return pins.get()
}
