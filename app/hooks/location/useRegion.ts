import { useMemo, useState } from "react"

import { DEFAULT_LAT_LNG_DELTA, DEFAULT_REGION } from "@/theme/mapDefaults"
import { Time } from "@/utils/Time"
import { useTimeout } from "@/utils/useTimeout"

import { useApproximateLocation } from "./useApproximateLocation"

export { DEFAULT_REGION }

/** In browsers, the question whether the app may know the place can stay unanswered for ever. */
const LONGEST_WAIT = 3 * Time.SECOND

/** The region that a map opens with: around the user, or the whole country. Null while that may soon be known. */
export const useRegion = () => {
  const { coordinates, locationStatus } = useApproximateLocation()
  const [isWaitOver, setIsWaitOver] = useState(false)
  useTimeout(LONGEST_WAIT, () => setIsWaitOver(true))
  const isReady = locationStatus === "done" || isWaitOver

  const region = useMemo(() => {
    if (!isReady) return null
    if (!coordinates) return DEFAULT_REGION
    const { latitude, longitude } = coordinates
    const latitudeDelta = DEFAULT_LAT_LNG_DELTA - 0.1
    return { latitude, longitude, latitudeDelta, longitudeDelta: DEFAULT_LAT_LNG_DELTA }
  }, [coordinates, isReady])

  return { region }
}
