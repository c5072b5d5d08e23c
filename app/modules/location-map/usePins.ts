import { startTransition, useEffect, useState } from "react"
import { compareStructural, reaction } from "mobx"
import type { LatLng } from "@/platform/map/contract"
import { useEvent } from "@/utils/useEvent"
import type { MapPin } from "./MapPin"

type Place = { key: string; coordinates: LatLng }

/**
 * The pins of a map. They are the same list until something about them changes, and not each time that a store takes
 * in one of the records: the map takes its time to group thousands.
 */
export const usePins = <Location extends Place>(
  getLocations: () => readonly Location[],
  getOwner: (location: Location) => Pick<MapPin, "identifier" | "label">,
) => {
  const getPins = useEvent(() =>
    getLocations().map((location): MapPin => {
      const { latitude, longitude } = location.coordinates
      const owner = getOwner(location)
      const key = `${location.key}_${owner.identifier}`
      return { key, locationKey: location.key, coordinate: { latitude, longitude }, ...owner }
    }),
  )
  const [pins, setPins] = useState(getPins)

  useEffect(
    () =>
      reaction(
        getPins,
        (latest) =>
          startTransition(() => setPins((held) => (compareStructural(held, latest) ? held : latest))),
        // Thousands of pins would hold up the screen if they came in one go with the change and the drawing.
        { fireImmediately: true, scheduler: (run) => setTimeout(run) },
      ),
    [getPins],
  )
  return pins
}
