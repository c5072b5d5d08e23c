import { type Coordinates, geoDistance } from "./distances"

type Place = { coordinates: Coordinates }

/** The first of the places that are closest to the user. */
export const getClosestLocation = <Location extends Place>(
  locations: readonly Location[],
  user: Coordinates,
): Location | null => {
  let closest: { location: Location; distance: number } | null = null
  for (const location of locations) {
    const distance = geoDistance(location.coordinates, user)
    if (!closest || distance < closest.distance) closest = { location, distance }
  }
  return closest?.location ?? null
}
