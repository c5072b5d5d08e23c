/**
 * Lists offices with coordinates in degrees for the gallery's maps. Some stand close together,
 * three on exactly the same point, and others lie in towns far away, so that a map has both groups
 * and single offices to show. Keys stay unique even where the coordinates are equal.
 */
export type Office = { key: string; name: string; coordinates: { latitude: number; longitude: number } }

/**
 * Latitude comes before longitude. Both are plain numbers, so the compiler won't notice if they
 * change places.
 */
const office = (key: string, name: string, latitude: number, longitude: number): Office => ({
  key,
  name,
  coordinates: { latitude, longitude },
})

/** Offices around Stockholm and Uppsala; three share one address. */
export const offices = [
  office("kista-1", "Norrsken", 59.4032, 17.9448),
  office("kista-2", "Sisu Data", 59.4032, 17.9448),
  office("kista-3", "Polaris", 59.4032, 17.9448),
  office("solna", "Fjord Energy", 59.3687, 18.0084),
  office("city-1", "Lagom Bank", 59.3326, 18.0649),
  office("city-2", "Kanel & Co", 59.3345, 18.0705),
  office("city-3", "Vinter Studio", 59.3301, 18.0582),
  office("sodermalm", "Hygge Games", 59.3151, 18.0717),
  office("nacka", "Skärgård Logistics", 59.3099, 18.1637),
  office("uppsala-1", "Linné Life Science", 59.8586, 17.6389),
  office("uppsala-2", "Fyris Software", 59.8497, 17.6502),
  office("vasteras", "Mälardalen Robotics and Automation", 59.6099, 16.5448),
  office("orebro", "Närke Foods", 59.2741, 15.2066),
  office("norrkoping", "Strömmen Visual", 58.5877, 16.1924),
]
