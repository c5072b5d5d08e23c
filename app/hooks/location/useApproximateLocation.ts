import { useEffect } from "react"

import { useStores } from "@/models/root-store/RootStoreIndex"

/** Roughly where the user is. Asks for permission when that has not been done yet. */
export const useApproximateLocation = () => {
  const { userLocation } = useStores()

  useEffect(() => {
    void userLocation.queryApproximateUserLocation()
  }, [userLocation])

  return { coordinates: userLocation.coordinates, locationStatus: userLocation.approximateLocationStatus }
}
