import { useLocation } from "@/hooks/location/useLocation"

/** Stands apart from the tabs, so that a new position doesn't draw them again. */
export const UpdateUserLocation = () => {
  useLocation()
  return null
}
