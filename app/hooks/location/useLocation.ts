import { useEffect } from "react"

import { useStores } from "@/models/root-store/RootStoreIndex"

/** Brings a known position up to date. Users who never shared theirs are not asked here. */
export const useLocation = () => {
  const { userLocation } = useStores()

  useEffect(() => {
    if (userLocation.hasUserLocation) void userLocation.queryAccurateUserLocation()
  }, [userLocation])

  return { coordinates: userLocation.coordinates, queryLocationStatus: userLocation.accurateLocationStatus }
}
