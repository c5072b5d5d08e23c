/**
 * Builds a Google Maps search for a point, latitude first.
 */
export const getMapsURL = ({ latitude, longitude }: { latitude: number; longitude: number }) =>
  `https://www.google.com/maps/search/?api=1&query=${latitude},${longitude}`
