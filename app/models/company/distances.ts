export type Coordinates = { latitude: number; longitude: number }

const EARTH_RADIUS_KM = 6371
const DEGREE = Math.PI / 180
const MILES_PER_DEGREE = 60 * 1.1515

/** In miles. Cheap, and good enough to find the closest of several places. */
export const geoDistance = (a: Coordinates, b: Coordinates): number => {
  const [phi1, phi2] = [a.latitude * DEGREE, b.latitude * DEGREE]
  const deltaLambda = (a.longitude - b.longitude) * DEGREE
  const cosine = Math.sin(phi1) * Math.sin(phi2) + Math.cos(phi1) * Math.cos(phi2) * Math.cos(deltaLambda)
  // Rounding takes it past 1 where both places are the same.
  return (Math.acos(Math.min(cosine, 1)) / DEGREE) * MILES_PER_DEGREE
}

/** In kilometres, exact enough to be shown. */
export const haversineDistance = (a: Coordinates, b: Coordinates): number => {
  const [phi1, phi2] = [a.latitude * DEGREE, b.latitude * DEGREE]
  const deltaLambda = (b.longitude - a.longitude) * DEGREE
  const h =
    Math.sin((phi2 - phi1) / 2) ** 2 + Math.cos(phi1) * Math.cos(phi2) * Math.sin(deltaLambda / 2) ** 2
  return EARTH_RADIUS_KM * 2 * Math.atan2(Math.sqrt(h), Math.sqrt(1 - h))
}
