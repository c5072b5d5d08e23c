import { useMemo } from "react"

import { DEFAULT_LAT_LNG_DELTA, DEFAULT_REGION } from "@/theme/mapDefaults"

import { useApproximateLocation } from "./useApproximateLocation"

export { DEFAULT_REGION }

/** The region that a map opens with: around the user, or the whole country. Null until that is known. */
export const useRegion = () => {
  const { coordinates, locationStatus } = useApproximateLocation()

  const region = useMemo(() => {
    if (locationStatus !== "done") return null
    if (!coordinates) return DEFAULT_REGION
    const { latitude, longitude } = coordinates
    const latitudeDelta = DEFAULT_LAT_LNG_DELTA - 0.1
    return { latitude, longitude, latitudeDelta, longitudeDelta: DEFAULT_LAT_LNG_DELTA }
  }, [coordinates, locationStatus])

  return { region }
}
