/**
 * Copies just the two coordinates, so other fields of the record stay behind.
 */
export type CoordinatesDto = { latitude: number; longitude: number }

export const coordinatesMapper = ({ latitude, longitude }: CoordinatesDto): CoordinatesDto => ({
  latitude,
  longitude,
})
