import type { Coordinates } from "./distances"

type Place = { coordinates: Coordinates }

/** All that lies where the closest place is comes first. The others keep their order. */
export const putClosestFirst = <Location extends Place>(
  locations: readonly Location[],
  closest: Place,
): Location[] => {
  const { latitude, longitude } = closest.coordinates
  const isClosest = ({ coordinates }: Location) =>
    coordinates.latitude === latitude && coordinates.longitude === longitude
  return [...locations.filter(isClosest), ...locations.filter((location) => !isClosest(location))]
}
